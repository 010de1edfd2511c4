import { createBackend, seededCustomers } from '..';
import { costOf, exactUnitsIn, unitsIn } from '../funds/records';
import { sentMessages } from '../identity/messages';
import { readBooks } from '../ledger/ledger';
import { ask, signature, tokenOf } from '../testing';

const PARTNER = 'partner-dragon-capital';
const FUND = 'dc-fund-dcds';
const MILLION = 1_000_000;

const start = () => {
  const backend = createBackend();
  const { control, store } = backend;
  const { id: customerId } = seededCustomers.verified;
  control.kyc.pretend({ customerId, isAlike: true });
  const send = async (query: string): Promise<any> => {
    const token = await tokenOf(backend, 'verified');
    const { data, error } = await ask(backend, query, { endpoint: 'stock', token, headers: signature() });
    return error ?? Object.values(data)[0];
  };
  const pass = (seconds: number) => control.clock.advance({ seconds });
  const code = () => sentMessages(store)[0]?.text.slice(0, 4);

  const register = async () => {
    const address: string = await send(`{ mf_live_selfie_upload_url(partner_id: "${PARTNER}") }`);
    await backend.fetch(new Request(address, { method: 'PUT', body: 'selfie' }));
    return send(`mutation { mf_register_partner_trading_account(input: {
      partner_id: "${PARTNER}", selfie_path: "${address}" }) {
      status error_message mfPartnerUserDc { register_action rejected_reason status } } }`);
  };
  const sign = async () => {
    await send(`mutation { mf_dc_esign_partner_contract { status } }`);
    return send(`mutation { mf_dc_confirm_otp(otp: "${code()}") { status error_message } }`);
  };
  const totp = async () => (await send(`{ mf_partner_totp(partner_id: "${PARTNER}") { totp } }`))?.totp;
  const buy = async (amount: number, typed?: string) =>
    send(`mutation { mf_dc_place_flexible_subscription_order(input: {
      fund_id: "${FUND}", amount: ${amount}, totp: "${typed ?? (await totp())}", payment_target: "EXTERNAL" }) {
      status error_message order { id outcome_transaction { dest_account_number transfer_message amount } } } }`);
  const sell = async (quantity: number) =>
    send(`mutation { mf_dc_place_flexible_redemption_order(input: {
      fund_id: "${FUND}", quantity: ${quantity}, totp: "${await totp()}" }) {
      status error_message order { id order_quantity } } }`);
  const records = () => {
    const { balances } = readBooks(store);
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return control.fundPartner.records({ customerId });
  };
  const lots = () => records().holdings[0]!.lots;
  /** When the latest order is expected to be traded, and to bring something. */
  const dates = () =>
    send(`{ mf_partner_order(order_id: "${records().orders.at(-1)!.id}") {
      ... on MfPartnerOrder { trading_date cash_date } } }`);
  return { ...backend, customerId, send, pass, register, sign, totp, buy, sell, records, lots, dates };
};

test('an account is opened, a fund bought by transfer and sold to the bank', async () => {
  const { register, sign, buy, sell, pass, records, lots, send, fetch, store, customerId } = start();
  Object.assign(store.customers.get(customerId)!, { email: 'typed@example.com', verified_email: false });
  expect((await register()).mfPartnerUserDc).toEqual({
    register_action: 'APPROVED',
    rejected_reason: null,
    status: 'INACTIVE',
  });
  expect((await buy(MILLION, '000000')).error_message).toBe('account_not_open');
  const contract = await send(
    `{ mf_partner_user_dc(partner_id: "${PARTNER}") { ... on MfPartnerUserDc { preview_contract } } }`,
  );
  expect((await fetch(new Request(contract.preview_contract))).headers.get('content-type')).toBe(
    'application/pdf',
  );
  const asText = new Request(contract.preview_contract, { headers: { accept: 'text/markdown' } });
  expect(await (await fetch(asText)).text()).toContain('Email: typed@example.com');
  expect((await sign()).status).toBe('success');

  const { order } = await buy(2 * MILLION);
  expect(order.outcome_transaction.amount).toBe(2 * MILLION);
  pass(55);
  pass(5);
  expect(records().orders[0]).toMatchObject({ status: 'PROCESSING' });
  pass(40);
  const { nav = 0 } = records().orders[0]!;
  expect(exactUnitsIn(lots()) * nav).toBeCloseTo(2 * MILLION, 1);

  const all = unitsIn(lots());
  expect((await sell(Math.round(all * 100 + 1) / 100)).error_message).toBe('units_not_enough');
  expect((await sell(Math.round((all - 0.5) * 100) / 100)).error_message).toBe('remaining_units_too_few');
  expect((await sell(all)).order.order_quantity).toBe(all);
  pass(40);
  expect(records().orders[1]).toMatchObject({ status: 'SUCCESS', units: all });
  expect(records().holdings).toEqual([]);
});

test('the partner keeps to the bank account that was registered', async () => {
  const { store, customerId, register, send } = start();
  await register();
  const customer = store.customers.get(customerId)!;
  const registered = customer.bank_info!;
  customer.bank_info = { ...registered, account_number: '0071000999999' };
  const account = await send(
    `{ mf_partner_user_dc(partner_id: "${PARTNER}") { ... on MfPartnerUserDc { bank_info { account_number } } } }`,
  );
  expect(account.bank_info.account_number).toBe(registered.account_number);
});

test('the partner refuses whom it knows, whose face is another one, and wrong codes', async () => {
  const { control, customerId, register, sign, totp, buy, pass, records } = start();
  const path = 'documents/configs/mf_dc_white_list';
  control.documents.change({ path, fields: { is_enable: true } });
  expect((await register()).error_message).toBe('partner_not_open');
  control.documents.change({ path, fields: { user_ids: [customerId] } });
  control.kyc.pretend({ customerId, isAlike: false });
  expect((await register()).mfPartnerUserDc.rejected_reason).toBe('face_not_matched');
  control.kyc.pretend({ customerId, isAlike: true });
  control.fundPartner.refuse({ customerId, reason: 'account_existed' });
  expect((await register()).mfPartnerUserDc.rejected_reason).toBe('account_existed');
  control.fundPartner.refuse({ customerId });

  control.outside.hold({ actor: 'fund partner' });
  expect((await register()).mfPartnerUserDc.register_action).toBe('PENDING');
  control.outside.release({ actor: 'fund partner' });
  pass(5);
  expect(records().account?.action).toBe('APPROVED');
  await sign();

  const old = await totp();
  pass(30);
  expect((await buy(MILLION, old)).status).toBe('success');
  pass(60);
  expect((await buy(MILLION, old)).error_message).toBe('invalid_totp');
  expect((await buy(99_999)).error_message).toBe('amount_too_small');
});

test('an order that nobody pays ends, and late money goes back', async () => {
  const { control, register, sign, buy, pass, records, dates } = start();
  await register();
  await sign();
  control.outside.hold({ actor: 'transfers' });
  await buy(MILLION);
  control.clock.advance({ days: 10 });
  expect(records()).toMatchObject({ orders: [{ status: 'EXPIRED' }], holdings: [] });
  expect(await dates()).toEqual({ trading_date: null, cash_date: null });
  control.outside.release({ actor: 'transfers' });
  pass(1);
  expect(records().orders[0]).toMatchObject({ status: 'EXPIRED', receivedAt: expect.any(Number) });
});

test('a sale that the partner refuses gives the units back, those held longest first', async () => {
  const { control, customerId, register, sign, buy, sell, pass, records, lots, dates } = start();
  await register();
  await sign();
  for (const amount of [MILLION, 2 * MILLION]) {
    await buy(amount);
    pass(60);
    pass(60);
  }
  const held = lots();
  control.fundPartner.refuse({ customerId, reason: 'closed' });
  await sell(unitsIn([held[0]!]));
  pass(60);
  expect(records().orders.at(-1)?.status).toBe('FAILED');
  expect(await dates()).toEqual({ trading_date: expect.any(String), cash_date: null });
  expect([exactUnitsIn(lots()), costOf(lots())]).toEqual([exactUnitsIn(held), 3 * MILLION]);
  expect([lots()[0]!.at, lots().at(-1)]).toEqual([held[0]!.at, held[1]]);
});
