import { createBackend, seededCustomers } from '..';
import { createCustomer, provePhone } from '../identity/accounts';
import { sendMessage } from '../identity/messages';
import { deactivate } from '../profile/accounts';
import { createOrder } from '../savings/orders';
import { sessionAt } from '../stocks/market/sessions';
import { ask, signInAs, type Tokens } from '../testing';

const open = () => {
  const backend = createBackend({ controls: true });
  const customer = backend.store.customers.get(seededCustomers.verified.id)!;
  const read = async (who = '') => (await backend.fetch(`http://localhost/phone?who=${who}`)).text();
  const send = (form: Record<string, string>) =>
    backend.fetch('http://localhost/phone/transfer', { method: 'POST', body: new URLSearchParams(form) });
  return { ...backend, customer, read, send };
};

test('shows messages as text, and each person’s own', async () => {
  const { store, control, read } = open();
  sendMessage(store, '0988111222', '123456 là mã <b>của bạn</b>');
  control.push.send({ to: seededCustomers.verified.phone, notification: { title: 'Chào Hà' } });
  const everybody = await read();
  expect(everybody).toContain('123456 là mã &#60;b&#62;của bạn&#60;/b&#62;');
  expect(everybody).toContain('Chào Hà');
  expect(await read('0988111222')).not.toContain('Chào Hà');
  sendMessage(store, '0988111333', 'Mở quà: https://a.example/#b/4123-"x"');
  const invited = await read('0988111333');
  expect(invited).toContain('href="https://a.example/#b/4123-&#34;x&#34;"');
  expect(invited).not.toContain('data-copy="4123"');
});

test('a number that was chosen before its sign-up shows the customer’s messages and transfers afterwards', async () => {
  const { store, read } = open();
  const phone = '0988111222';
  sendMessage(store, phone, '123456 là mã của bạn');
  sendMessage(store, '0988111333', '654321 là mã của bạn');
  const customer = provePhone(store, createCustomer(store, {}), phone);
  const order = createOrder(store, customer, { kind: 'ts', productPid: 'ts-3m', amount: 5_000_000 });
  const page = await read(phone);
  expect(page).toContain('data-copy="123456"');
  expect(page).toContain(`value="${order.content}"`);
  expect(page).not.toContain('data-copy="654321"');
});

test('the bank sends what the app asks for, and what is typed in', async () => {
  const { store, control, customer, read, send } = open();
  const order = createOrder(store, customer, { kind: 'ts', productPid: 'ts-3m', amount: 5_000_000 });
  expect(await read()).toContain(`value="${order.content}"`);
  const { accountNumbers, amount, content } = store.awaited()[0]!;
  const transfer = { account: accountNumbers[0]!, amount: String(amount), content: content! };
  await send(transfer);
  expect(store.awaited().filter(({ amount: asked }) => asked !== null)).toEqual([]);
  // The same once more is another transfer, which nobody waits for: it is saved.
  await send({ ...transfer, amount: '5,000,000 đ' });
  expect(control.savings.books().balances).toMatchObject({
    [`term:${order.partId}`]: 5_000_000,
    [`flexible:${customer.id}`]: 5_000_000,
  });
});

test('who has deleted their account is named so, and holds no card any more', async () => {
  const { store, control, customer, read } = open();
  control.push.send({ to: seededCustomers.verified.phone, notification: { title: 'Chào Hà' } });
  expect(await read(customer.id)).toContain('/camera/card');
  deactivate(store, customer);
  const everybody = await read();
  expect(everybody).toContain('<span>Tài khoản đã xoá</span>');
  expect(everybody).not.toContain(`>${customer.id}<`);
  expect(await read(customer.id)).not.toContain('/camera/card');
});

test('days pass, and nobody is signed out by them', async () => {
  const { fetch, store } = open();
  const { data } = await signInAs({ fetch }, 'verified');
  const { access_token, refresh_token }: Tokens = data.signin_v2;
  const before = store.clock.now();
  const body = () => new URLSearchParams({ days: '30' });
  await fetch('http://localhost/phone/wait', { method: 'POST', body: body() });
  await fetch('http://localhost/phone/wait', { method: 'POST', body: body() });
  expect(store.clock.now() - before).toBe(60 * 24 * 60 * 60 * 1000);
  const renewed = await ask(
    { fetch },
    `mutation { refresh_token(input: {
      access_token: "${access_token}", refresh_token: "${refresh_token}", client_id: "app"
    }) { access_token } }`,
  );
  expect(renewed.data.refresh_token.access_token).toEqual(expect.any(String));
});

test('goes on to the hours in which shares are traded, and stays there', async () => {
  const { fetch, store } = open();
  const goOn = async () => {
    const body = new URLSearchParams({ until: 'market' });
    await fetch('http://localhost/phone/wait', { method: 'POST', body });
    expect(sessionAt(store.clock.now()).status).toBe('OPENING');
    return store.clock.now();
  };
  // From whatever hour the test runs at, and from an evening.
  await goOn();
  store.clock.advance(8 * 60 * 60 * 1000);
  expect(await goOn()).toBe(await goOn());
});

test.each([
  ['654321 là mã xác thực của bạn.', '654321'],
  ['4321 is your ACBS code, valid for 5 minutes.', '4321'],
  ['Hạng của bạn giữ đến hết năm 2027.', undefined],
  ['Tháng 12/2026 bạn nhận 200,000 đ; hợp đồng 31/12/2026.', undefined],
])('of "%s" only a code can be copied', async (text, code) => {
  const { store, read } = open();
  sendMessage(store, '0988111444', text);
  expect(/data-copy="(\w+)"/.exec(await read('0988111444'))?.[1]).toBe(code);
});

test('is closed where the controls are', async () => {
  expect((await createBackend().fetch('http://localhost/phone')).status).toBe(404);
});
