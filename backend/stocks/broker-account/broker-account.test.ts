import { createBackend, seededCustomers } from '../..';
import { ADDRESS_HEADER } from '../../frame/caller';
import { speak } from '../../notifications/notify';
import { ask, signature, tokenOf } from '../../testing';

const PAGES = 'http://localhost/partner/broker';

const start = async () => {
  const backend = createBackend({ controls: true });
  const { control, store } = backend;
  store.settings.address = 'http://localhost:4000';
  const { id: customerId, phone } = seededCustomers.verified;
  control.kyc.pretend({ customerId, isAlike: true });
  const token = await tokenOf(backend, 'verified');
  const send = async (query: string): Promise<any> => {
    const { data, error } = await ask(backend, query, { endpoint: 'ws-stock', token, headers: signature() });
    return error ?? Object.values(data)[0];
  };
  /** Sends a form of a page; answers where it leads, or what the page shows then. */
  const submit = async (address: string, form: Record<string, string>, headers?: Record<string, string>) => {
    const body = new URLSearchParams(form);
    const request = new Request(new URL(address, PAGES), { method: 'POST', body, headers });
    const answer = await backend.fetch(request);
    return answer.headers.get('location') ?? (await answer.text());
  };
  const code = () => control.trading.sentCode({ customerId }) ?? '';
  const read = () =>
    send('{ get_stock_trading_account { status ekyc_status ref_id is_first_approval_visit buying_power } }');
  const phonePage = async () => (await backend.fetch('http://localhost/phone')).text();
  const contract = async () => /href="([^"]*\/contract\/[^"]*)"/.exec(await phonePage())?.[1] ?? '';
  /** Ends at the identity check's page. */
  const comeToCheck = async () => {
    await send('mutation { create_stock_account { status } }');
    const check = await submit(PAGES, { phone });
    await submit(check, { step: 'confirm', otp: code() });
    return check;
  };
  const pass = (seconds: number) => control.clock.advance({ seconds });
  return {
    control,
    store,
    customerId,
    phone,
    send,
    submit,
    code,
    read,
    phonePage,
    contract,
    comeToCheck,
    pass,
  };
};

const SIGNED = { bank: '970407', number: '19033344455566', agreed: 'yes' };

test('an account is opened by the check, the contract and the signature, and money goes in and out', async () => {
  const broker = await start();
  const { control, store, customerId, submit, code, read, pass } = broker;
  expect(await submit(PAGES, { phone: broker.phone })).toContain('Chưa có yêu cầu');
  const check = await broker.comeToCheck();
  expect(await submit(check, {})).toBe('/partner/broker/vi/completed/approved');
  expect(await read()).toMatchObject({ status: 'NEW', ekyc_status: 'APPROVED' });

  const contract = await broker.contract();
  expect(contract).toMatch(/^http:\/\/localhost:4000\//);
  expect(control.identity.sentMessages()[0]?.to).toBe(seededCustomers.verified.email);
  expect(await submit(contract, { ...SIGNED, agreed: '' })).toContain('đồng ý với hợp đồng');
  expect(await submit(contract, SIGNED)).toContain('Bạn đã ký hợp đồng');
  const { status, ref_id } = await read();
  expect(status).toBe('PENDING');

  const page = `${PAGES}/delegacy?source=app&ref_id=${ref_id}&purpose=AUTHORIZATION_SUPPLEMENT`;
  await submit(page, { step: 'send' });
  expect(await submit(page, { step: 'confirm', otp: 'wrong' })).toContain('Mã xác thực chưa đúng');
  expect(await submit(page, { step: 'confirm', otp: code() })).toMatch(
    /\/ket-qua\?ref_id=.*&ekyc_id=\d{12}$/,
  );
  pass(4);
  expect(await read()).toMatchObject({ status: 'APPROVED', is_first_approval_visit: true });
  await broker.send(
    'mutation { update_stock_account(input: { is_first_approval_visit: false }) { status } }',
  );
  expect(await read()).toMatchObject({ is_first_approval_visit: false });

  const { number } = control.trading.records({ customerId, account: 'broker' }).account;
  const content = `TRAN HA chuyen tien vao TK GDCK ${number}`;
  control.bank.creditTransfer({ accountNumber: '0011004417745', amount: 5_000_000, content });
  expect(await read()).toMatchObject({ buying_power: 5_000_000 });
  const withdraw = (amount: string) => submit('/phone/call', { id: `broker-${customerId}`, amount });
  await withdraw('5,000,001');
  // Nobody has proved by now that this number is theirs.
  store.customers.get(customerId)!.verified_phone = false;
  await withdraw('5,000,000');
  expect(control.identity.sentMessages()[0]).toMatchObject({
    to: seededCustomers.verified.email,
    text: expect.stringContaining('5,000,000'),
  });
  expect(await read()).toMatchObject({ buying_power: 0 });
  expect(store.holdingsOf(customerId)).toBeGreaterThanOrEqual(5_000_000);
  pass(6);
  expect(await broker.phonePage()).toContain('<strong>+5,000,000 đ</strong>');
});

test('who reads the app in English reads the broker’s pages in English, too', async () => {
  const { store, customerId, phone, send, submit } = await start();
  speak(store, customerId, 'en');
  await send('mutation { create_stock_account { status } }');
  const check = await submit(PAGES, { phone });
  expect(await submit(check, { step: 'confirm', otp: 'wrong' })).toContain('lang="en"');
});

test('the first page speaks the phone’s language, until the customer is known', async () => {
  const { send, phone, submit } = await start();
  const headers = { 'accept-language': 'en-US,en;q=0.9' };
  expect(await submit(PAGES, { phone }, headers)).toContain('lang="en"');
  await send('mutation { create_stock_account { status } }');
  const check = await submit(PAGES, { phone }, headers);
  expect(await submit(check, { step: 'confirm', otp: 'wrong' }, headers)).toContain('lang="vi"');
});

test('a form of the check that comes again, since its answer was lost, leads on as before', async () => {
  const { send, submit, code, phone } = await start();
  await send('mutation { create_stock_account { status } }');
  const check = await submit(PAGES, { phone });
  const typed = { step: 'confirm', otp: code() };
  const next = await submit(check, typed);
  expect(next).toContain('id="send"');
  expect(await submit(check, typed)).toBe(next);
  const done = await submit(check, {});
  expect(done).toContain('/completed/approved');
  expect(await submit(check, {})).toBe(done);
});

test('wrong codes that a stranger types keep only the stranger out', async () => {
  const { send, submit, code, phone } = await start();
  await send('mutation { create_stock_account { status } }');
  const afar = { [ADDRESS_HEADER]: '203.0.113.7' };
  const other = await submit(PAGES, { phone }, afar);
  const guess = (otp: string) => submit(other, { step: 'confirm', otp }, afar);
  for (let tries = 0; tries < 5; tries += 1) expect(await guess('wrong')).toContain('Mã xác thực chưa đúng');
  expect(await guess(code())).not.toContain('id="send"');
  const check = await submit(PAGES, { phone });
  expect(await submit(check, { step: 'confirm', otp: code() })).toContain('id="send"');
});

test('nobody tries out a code from many networks, and its owner is sent another', async () => {
  const { control, send, submit, code, phone } = await start();
  await send('mutation { create_stock_account { status } }');
  const check = await submit(PAGES, { phone });
  for (let tries = 0; tries < 20; tries += 1)
    await submit(check, { step: 'confirm', otp: 'wrong' }, { [ADDRESS_HEADER]: `203.0.113.${tries}` });
  expect(await submit(check, { step: 'confirm', otp: code() })).not.toContain('id="send"');
  control.clock.advance({ seconds: 30 });
  await submit(check, { step: 'send' });
  expect(await submit(check, { step: 'confirm', otp: code() })).toContain('id="send"');
});

test('the app’s word does not pass the check, and who shows somebody else’s card has not passed it', async () => {
  const broker = await start();
  const { control, customerId, read, submit, pass } = broker;
  const report = (status: string) =>
    broker.send(`mutation { update_stock_account(input: { ekyc_status: "${status}" }) { status } }`);
  await report('APPROVED');
  expect(await read()).toMatchObject({ status: 'NEW', ekyc_status: null });

  control.kyc.pretend({ customerId, isAlike: false });
  expect(await submit(await broker.comeToCheck(), {})).toContain('/completed/reject');
  await report('APPROVED');
  expect(await read()).toMatchObject({ ekyc_status: 'REJECTED' });
  pass(60);

  control.kyc.pretend({ customerId, isAlike: true });
  control.kyc.holdCard({ customerId, soCmt: '079195000001' });
  expect(await submit(await broker.comeToCheck(), {})).toContain('/completed/manual');
  pass(11);
  expect(await read()).toMatchObject({ ekyc_status: 'APPROVED' });
});

test('who is new, and has shown Mavelo no card yet, passes with their own, and signs', async () => {
  const broker = await start();
  broker.store.customers.get(broker.customerId)!.kyc = null;
  expect(await broker.submit(await broker.comeToCheck(), {})).toContain('/completed/approved');
  const contract = await broker.contract();
  const signWith = (number: string) => broker.submit(contract, { ...SIGNED, number });
  expect(await signWith('1000000001')).toContain('không xác nhận đây là tài khoản của bạn');
  await signWith(SIGNED.number);
  expect(await broker.read()).toMatchObject({ status: 'PENDING', ref_id: expect.any(String) });
});

test('the contract opens an account: an address that was only typed in stands in it, but never gets it', async () => {
  const broker = await start();
  const { store, control, customerId, phone } = broker;
  Object.assign(store.customers.get(customerId)!, { email: 'somebody@example.com', verified_email: false });
  await broker.submit(await broker.comeToCheck(), { email: 'somebody@example.com' });
  expect(control.identity.sentMessages()[0]).toMatchObject({
    to: phone,
    text: expect.stringMatching(/contract/),
  });
  expect(await broker.submit(await broker.contract(), {})).toContain('somebody@example.com');
});

test('a clerk calls whose phone can’t show the pages', async () => {
  const broker = await start();
  await broker.send('mutation { update_stock_account(input: { ekyc_status: "MANUAL_SUPPORT" }) { status } }');
  expect(await broker.read()).toMatchObject({ ekyc_status: 'MANUAL_SUPPORT' });
  broker.pass(11);
  expect(await broker.read()).toMatchObject({ ekyc_status: 'APPROVED' });
  expect(await broker.contract()).not.toBe('');
});
