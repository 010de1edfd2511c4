import { DAY, midnight } from '../frame/workingDays.ts';
import { upgrade } from '../frame/upgrades.ts';
import { createBackend, seededCustomers, type Backend } from '../index.ts';
import { createOrder } from '../savings/orders.ts';
import { FLEXIBLE_OFFER } from '../savings/products.ts';
import { sendFirmCode } from '../stocks/partner-pages/codes.ts';
import { sendBrokerCode } from '../stocks/trading/brokerCodes.ts';
import { ask, signInAs, tokenOf } from '../testing.ts';
import { checkedName, createCustomer, plainName } from './accounts.ts';
import { sendOwnCode, spendOwnCode } from './codes.ts';
import { sentMessages } from './messages.ts';
import { noteNewContact } from './newContacts.ts';

let backend: Backend;
beforeEach(() => {
  // At noon: a measure for the day ends with it.
  backend = createBackend({ begins: midnight(Date.now()) + DAY / 2 });
});

const { phone, email } = seededCustomers.verified;

/** Asks for a code and reads it where it was sent. */
const receive = async (to: string) => {
  const [kind, field] = to.includes('@') ? ['email', 'email'] : ['phone', 'phone'];
  await ask(backend, `mutation { send_${kind}_otp(input: { ${field}: "${to}", otp_length: 6 }) { status } }`);
  return backend.control.identity.sentCode({ to })!;
};

const check = (code: string) =>
  ask(backend, `{ check_otp(input: { phone: "${phone}", email: "", otp_code: "${code}" }) }`);
const isRight = async (code: string) => (await check(code)).data.check_otp;

const wrong = (code: string) => (code === '000000' ? '111111' : '000000');

const signUp = (input: string, names = 'first_name: "Mai", last_name: "Phạm"') =>
  ask(
    backend,
    `mutation { signup_v3(input: { ${input}, ${names}, app_instance_id: "phone" }) { api_client { user { id first_name verified_phone } } flow } }`,
  );

const resetByPhone = (code: string, password = 'Moi@123456') =>
  ask(
    backend,
    `mutation {
      reset_pw_by_phone(input: {
        phone: "${phone}", pin_code: "${code}", new_password: "${password}", confirm_password: "${password}"
      }) { id }
    }`,
  );

test.each([
  ['vi', /là mã xác thực Mavelo của bạn.* Không chia sẻ mã này với bất kỳ ai/],
  ['en', /is your Mavelo code.* Never share it/],
])('a code comes in the language of the app (%s) and warns of who asks for it', async (language, words) => {
  const send = `mutation { send_phone_otp(input: { phone: "${phone}", otp_length: 6 }) { status } }`;
  await ask(backend, send, { headers: { 'accept-language': language } });
  expect(backend.control.identity.sentMessages()[0]?.text).toMatch(words);
});

test('checking a code leaves it usable; the step that it was for uses it up', async () => {
  const code = await receive(phone);
  expect([await isRight(code), await isRight(code)]).toEqual([true, true]);
  expect((await resetByPhone(code, 'short')).error?.message).toBe('password_too_short');
  expect((await resetByPhone(code)).data.reset_pw_by_phone.id).toBe(seededCustomers.verified.id);
  expect(await isRight(code)).toBe(false);
});

test('only a code that its owner has typed signs the contract, each code once', async () => {
  const { phone: to } = seededCustomers.withoutContract;
  const customer = backend.store.customers.get(seededCustomers.withoutContract.id)!;
  const { data } = await signInAs(backend, 'withoutContract');
  const token = data.signin_v2.access_token;
  const sign = async () =>
    (await ask(backend, 'mutation { update_user(input: { confirm_contract: true }) { id } }', { token }))
      .error?.message;
  expect(await sign()).toBe('invalid_otp');
  const prove = async () => {
    const code = await receive(to);
    expect(await sign()).toBe('invalid_otp');
    await ask(backend, `{ check_otp(input: { phone: "${to}", email: "", otp_code: "${code}" }) }`);
  };
  await prove();
  expect(await sign()).toBeUndefined();
  const { confirm_contract, contract_signed_at } = customer;
  expect(confirm_contract).toBe(true);

  // The contract has changed since, and is signed anew.
  backend.control.clock.advance({ minutes: 1 });
  expect(await sign()).toBe('invalid_otp');
  await prove();
  expect(await sign()).toBeUndefined();
  expect(Date.parse(customer.contract_signed_at!)).toBeGreaterThan(Date.parse(contract_signed_at!));
  expect(customer.documents).toHaveLength(1);
});

test('wrong guesses make the caller wait, also when a new code comes; a right one ends that', async () => {
  const guessFiveTimes = async () => {
    const code = await receive(phone);
    for (let guess = 0; guess < 5; guess += 1) expect(await isRight(wrong(code))).toBe(false);
  };
  const isRefused = async () => (await check(await receive(phone))).error?.message === 'too_many_guesses';
  await guessFiveTimes();
  expect(await isRefused()).toBe(true);
  backend.control.clock.advance({ minutes: 1 });
  await guessFiveTimes();
  backend.control.clock.advance({ minutes: 1 });
  expect(await isRefused()).toBe(true);
  backend.control.clock.advance({ minutes: 1 });
  expect(await isRefused()).toBe(false);
  await guessFiveTimes();
  backend.control.clock.advance({ minutes: 1 });
  expect(await isRefused()).toBe(false);
});

test('ten codes go to a phone within ten minutes, and none of them is in the way of a withdrawal', async () => {
  const { store, control } = backend;
  const customer = store.customers.get(seededCustomers.verified.id)!;
  sendOwnCode(store, customer);
  const own = control.identity.sentCode({ to: phone })!;
  const send = () => ask(backend, `mutation { send_phone_otp(input: { phone: "${phone}" }) { status } }`);
  for (let sent = 0; sent < 10; sent += 1) expect((await send()).error).toBeUndefined();
  expect((await send()).error?.message).toBe('too_many_codes');
  for (let guess = 0; guess < 6; guess += 1) await check('nonsense');
  expect([spendOwnCode(store, customer, own), spendOwnCode(store, customer, own)]).toEqual([true, false]);
  control.clock.advance({ minutes: 10 });
  expect((await send()).error).toBeUndefined();
});

test.each([
  ['broker', sendBrokerCode],
  ['partner', sendOwnCode],
  ['securities firm', sendFirmCode],
])('a number that was only typed in gets no more than ten codes of the %s within ten minutes', (_, send) => {
  const { store, control } = backend;
  const to = '0912000888';
  const customer = createCustomer(store, { phone: to });
  const sendAll = () => {
    for (let sent = 0; sent < 30; sent += 1) {
      control.clock.advance({ seconds: 15 });
      send(store, customer);
    }
  };
  expect(sendAll).toThrow('too_many_codes');
  expect(control.identity.sentMessages().filter((message) => message.to === to)).toHaveLength(10);
  customer.verified_phone = true;
  expect(sendAll).not.toThrow();
});

test('nobody gets a code that is easier to guess', async () => {
  const { error } = await ask(
    backend,
    `mutation { send_phone_otp(input: { phone: "${phone}", otp_length: 4 }) { status } }`,
  );
  expect(error?.message).toBe('invalid_otp_length');
});

test('a code counts for five minutes, and until the next one', async () => {
  const late = await receive(phone);
  backend.control.clock.advance({ minutes: 5 });
  expect(await isRight(late)).toBe(false);

  const replaced = await receive(phone);
  const latest = await receive(phone);
  expect([await isRight(replaced), await isRight(latest)]).toEqual([replaced === latest, true]);
});

test('a code belongs to whom it was sent', async () => {
  const code = await receive(seededCustomers.premium.phone);
  expect(await isRight(code)).toBe(false);
});

test('a new password opens the account, and ends the session of who knew the old one', async () => {
  const token = await tokenOf(backend, 'verified');
  await resetByPhone(await receive(phone));
  expect((await ask(backend, '{ me { id } }', { token })).status).toBe(403);
  expect((await signInAs(backend, 'verified')).error?.message).toBe('invalid_password');
  const { data } = await ask(
    backend,
    `mutation { signin_v2(input: { email: "${email}", password: "Moi@123456" }) { user { id } } }`,
  );
  expect(data.signin_v2.user.id).toBe(seededCustomers.verified.id);
});

test('a new number signs up, however it is written, and from then on signs in', async () => {
  const code = await receive('+84 912 345 678');
  const wanted = `email: "", phone: "912345678", pin_code: "${code}", device: "a"`;
  const nameless = await signUp(wanted, 'first_name: "Mai", last_name: " "');
  expect(nameless.error?.message).toBe('name_invalid');
  const first = await signUp(wanted);
  expect(first.data.signup_v3).toMatchObject({
    flow: 'sign_up',
    api_client: { user: { first_name: 'Mai', verified_phone: true } },
  });
  const again = await signUp(`email: "", phone: "0912345678", pin_code: "${await receive('0912345678')}"`);
  expect(again.data.signup_v3).toEqual({ ...first.data.signup_v3, flow: 'sign_in' });
});

test('a sign-in by code never registers anybody', async () => {
  const code = await receive('0912345678');
  const { error } = await signUp(
    `email: "", phone: "0912345678", pin_code: "${code}", not_allow_signup: true`,
  );
  expect(error?.message).toBe('user_not_found');
  const mail = await signUp(
    `email: "${email}", phone: "", pin_code: "${await receive(email)}", not_allow_signup: true`,
  );
  expect(mail.data.signup_v3.api_client.user.id).toBe(seededCustomers.verified.id);
});

test('one phone registers five accounts and no more', async () => {
  const keys = [];
  for (let number = 0; number < 6; number += 1) {
    const to = `091234567${number}`;
    const { error } = await signUp(
      `email: "", phone: "${to}", pin_code: "${await receive(to)}", device: "a"`,
    );
    keys.push(error?.key);
  }
  expect(keys).toEqual([...Array(5).fill(undefined), 'LIMIT_DEVICE_REGISTER']);
});

test('a phone number is verified by its code, and belongs to one customer', async () => {
  const newPhone = '0987654399';
  const token = await tokenOf(backend, 'verified');
  const run = (mutation: string) =>
    ask(backend, `mutation { ${mutation} { phone verified_phone } }`, { token });

  const taken = await run(`update_my_contact(input: { phone: "${seededCustomers.invested.phone}" })`);
  expect(taken.error?.message).toBe('contact_taken');
  const kept = await run(`update_my_contact(input: { phone: "${newPhone}" })`);
  expect(kept.data.update_my_contact).toEqual({ phone, verified_phone: true });

  const code = await receive(newPhone);
  const verify = (code: string) => run(`update_my_phone(input: { phone: "${newPhone}", token: "${code}" })`);
  expect((await verify('wrong')).error?.message).toBe('invalid_otp');
  expect((await verify(code)).data.update_my_phone).toEqual({ phone: newPhone, verified_phone: true });
});

test('an e-mail address is no phone number, and gives nobody the owner’s number at the bank', async () => {
  const { store } = backend;
  const address = `x${phone}@tamberlow.example`;
  const token = await tokenOf(backend, 'invested');
  const run = async (mutation: string) =>
    (await ask(backend, `mutation { ${mutation} { id } }`, { token })).error?.message;
  const code = await receive(address);
  expect((await signUp(`email: "", phone: "${address}", pin_code: "${code}"`)).error?.message).toBe(
    'invalid_phone',
  );
  expect(await run(`update_my_phone(input: { phone: "${address}", token: "${code}" })`)).toBe(
    'invalid_phone',
  );
  const number = '0987654395';
  const other = `update_my_email(input: { new_email: "${number}", pin_code: "${await receive(number)}" })`;
  expect(await run(other)).toBe('invalid_contact');
  // The same address is as good as any where one is asked for.
  expect(
    await run(`update_my_email(input: { new_email: "${address}", pin_code: "${code}" })`),
  ).toBeUndefined();

  // Whoever had one before keeps what they have proved.
  const before = { phone: address, verified_phone: true, earlier_phones: [number, address] };
  const social = createCustomer(store, before);
  const both = createCustomer(store, { ...before, email: 'a@tamberlow.example', verified_email: true });
  const numbers = { phone: '0987654394', verified_phone: true, earlier_phones: [phone, number] };
  const former = createCustomer(store, numbers);
  const typed = createCustomer(store, { phone: '0987654393' });
  const usual = structuredClone(store.customers.get(seededCustomers.verified.id)!);
  upgrade({ states: new Map(), customers: store.customers, now: 0 }, 2);
  const without = { phone: null, verified_phone: false, earlier_phones: [number], verified_email: true };
  expect(social).toMatchObject({ ...without, email: address });
  expect(both).toMatchObject({ ...without, email: 'a@tamberlow.example' });
  // A number that is somebody else's now is theirs at the bank, too.
  expect(former).toMatchObject({ earlier_phones: [number], typed_phones: [phone] });
  // It was shown as theirs.
  expect(typed).toMatchObject({ phone: '0987654393', typed_phones: ['0987654393'] });
  expect(store.customers.get(usual.id)).toEqual(usual);
});

test('money that was sent to the bank account of an earlier phone number still arrives', async () => {
  const { store, control } = backend;
  const customer = store.customers.get(seededCustomers.verified.id)!;
  const token = await tokenOf(backend, 'verified');
  const wish = { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount: 500_000 } as const;
  const { amount, content } = createOrder(store, customer, wish);
  const { data } = await ask(backend, '{ payment_bank_info { account_number } }', { token });
  for (const next of ['0987654397', '0987654396']) {
    const update = `update_my_phone(input: { phone: "${next}", token: "${await receive(next)}" })`;
    await ask(backend, `mutation { ${update} { id } }`, { token });
  }
  expect(customer.phone).toBe('0987654396');
  const told = sentMessages(store).filter(({ to, text }) => to === phone && text.includes('Số tài khoản'));
  expect(told).toHaveLength(1);
  // Whoever has their first number is not told of another one at the bank.
  const email = 'linh@tamberlow.example';
  const first = createCustomer(store, { email, verified_email: true });
  noteNewContact(store, first, '0987654395');
  expect(sentMessages(store).find(({ to }) => to === email)!.text).not.toContain('Số tài khoản');
  const [{ account_number: accountNumber }] = data.payment_bank_info;
  expect(control.bank.creditTransfer({ accountNumber, amount, content }).paid).toBeTruthy();
});

test('an e-mail address that was only typed in opens nothing to whoever owns it, nor theirs to others', async () => {
  const typed = 'chu.that@tamberlow.example';
  const newPhone = '0987654398';
  await signUp(`email: "", phone: "${newPhone}", pin_code: "${await receive(newPhone)}", device: "a"`);
  const claimant = [...backend.store.customers.values()].find((customer) => customer.phone === newPhone)!;
  claimant.email = typed;

  const byCode = await signUp(
    `email: "${typed}", phone: "", pin_code: "${await receive(typed)}", not_allow_signup: true`,
  );
  expect(byCode.error?.message).toBe('user_not_found');
  const code = backend.control.issuer.choose({ provider: 'google', email: typed });
  const { data } = await ask(
    backend,
    `mutation { social_sign_in_v3(input: { type: "google", code: "${code}" }) { client { user { id } } } }`,
  );
  expect(data.social_sign_in_v3.client.user.id).not.toBe(claimant.id);
});

test('wrong passwords make the caller wait, too', async () => {
  const signIn = (password: string) =>
    ask(
      backend,
      `mutation { signin_v2(input: { email: "${email}", password: "${password}" }) { ip_address } }`,
    );
  const { password } = seededCustomers.verified;
  for (let guess = 0; guess < 5; guess += 1) {
    expect((await signIn(`${guess}`)).error?.message).toBe('invalid_password');
  }
  expect((await signIn(password)).error?.message).toBe('too_many_guesses');
  backend.control.clock.advance({ minutes: 1 });
  expect((await signIn(password)).error).toBeUndefined();
});

describe('a stranger on another network', () => {
  const ADDRESS = { 'x-caller-address': '203.0.113.7' };
  const fromAfar = (query: string) => ask(backend, query, { headers: ADDRESS });
  const signIn = (password: string, device: string) =>
    `mutation { signin_v2(input: { email: "${email}", password: "${password}", app_instance_id: "${device}" }) { ip_address } }`;
  const send = `mutation { send_phone_otp(input: { phone: "${phone}" }) { status } }`;
  const checks = (code: string) =>
    `{ check_otp(input: { phone: "${phone}", email: "", otp_code: "${code}" }) }`;

  test('guesses at a password, and keeps neither the owner’s network out nor the owner’s phone', async () => {
    await signInAs(backend, 'verified', 'own phone');
    for (let guess = 0; guess < 5; guess += 1) await fromAfar(signIn(`${guess}`, `phone ${guess}`));
    const { password } = seededCustomers.verified;
    expect((await fromAfar(signIn(password, 'another'))).error?.message).toBe('too_many_guesses');
    expect((await fromAfar(signIn(password, 'own phone'))).error).toBeUndefined();
    expect((await ask(backend, signIn(password, 'own phone'))).error).toBeUndefined();
  });

  test('asks for codes and guesses at them, and the owner’s own code still comes and counts', async () => {
    for (let sent = 0; sent < 10; sent += 1) await fromAfar(send);
    expect((await fromAfar(send)).error?.message).toBe('too_many_codes');
    const code = await receive(phone);
    await fromAfar(send);
    for (let guess = 0; guess < 5; guess += 1) await fromAfar(checks('nonsense'));
    expect((await fromAfar(checks(code))).error?.message).toBe('too_many_guesses');
    expect(await isRight(code)).toBe(true);
  });

  test('may guess three times at a code that somebody else has asked for', async () => {
    const code = await receive(phone);
    for (let guess = 0; guess < 3; guess += 1) await fromAfar(checks('nonsense'));
    expect((await fromAfar(checks(code))).data.check_otp).toBe(false);
    expect(await isRight(code)).toBe(true);
  });

  test('has codes sent to 50 numbers a day', async () => {
    const sendTo = (number: number) =>
      fromAfar(`mutation { send_phone_otp(input: { phone: "09123456${number}" }) { status } }`);
    for (let number = 10; number < 60; number += 1) expect((await sendTo(number)).error).toBeUndefined();
    expect((await sendTo(60)).error?.message).toBe('too_many_from_network');
    backend.control.clock.advance({ days: 1 });
    expect((await sendTo(60)).error).toBeUndefined();
  });

  test('who reads the codes of their own numbers sends no more of them to others; a carrier’s customers all get in', async () => {
    const sendTo = async (to: string) =>
      (await fromAfar(`mutation { send_phone_otp(input: { phone: "${to}" }) { status } }`)).error?.message;
    /** Signs up, or in. */
    const enter = async (to: string) => {
      const refusal = await sendTo(to);
      const code = backend.control.identity.sentCode({ to });
      const wish = `mutation { signup_v3(input: { email: "", phone: "${to}", pin_code: "${code}", first_name: "An", last_name: "Lê", app_instance_id: "${to}", device: "${to}" }) { flow } }`;
      return refusal ?? (await fromAfar(wish)).data.signup_v3.flow;
    };
    const flows = new Set<string>();
    for (let number = 100; number < 300; number += 1) flows.add(await enter(`0912345${number}`));
    expect([...flows]).toEqual(['sign_up']);
    const refusals: unknown[] = [];
    for (let number = 300; number < 360; number += 1) {
      refusals.push(await sendTo(`0912345${number}`));
      await enter('0912345100');
      backend.control.clock.advance({ minutes: 1 });
    }
    expect(refusals.filter(Boolean)).toEqual(Array(10).fill('too_many_from_network'));
    expect([await enter('0912345299'), await enter('0912345400')]).toEqual([
      'sign_in',
      'too_many_from_network',
    ]);
  });

  test('types the passwords of fifty accounts wrong a day; who gets in after all isn’t counted', async () => {
    const enter = async (to: string, password = 'wrong') =>
      (
        await fromAfar(
          `mutation { signin_v2(input: { email: "${to}", password: "${password}", app_instance_id: "${to}" }) { ip_address } }`,
        )
      ).error?.message;
    for (let number = 10; number < 58; number += 1) await enter(`09123456${number}`);
    for (const name of ['verified', 'invested', 'premium'] as const) {
      const { phone, password } = seededCustomers[name];
      expect([await enter(phone), await enter(phone, password)]).toEqual(['invalid_password', undefined]);
    }
    for (const number of ['0912345658', '0912345659']) expect(await enter(number)).toBe('invalid_password');
    expect(await enter('0912345660')).toBe('too_many_passwords');
  });
});

test('a long text that is no address is refused at once', async () => {
  const begun = performance.now();
  await ask(backend, `mutation { send_email_otp(input: { email: "a@${'.'.repeat(200_000)}" }) { status } }`);
  expect(performance.now() - begun).toBeLessThan(10_000);
});

test('a name has no link, also one that comes with an account of another company', async () => {
  const code = await receive('0912345678');
  for (const name of ['Trúng thưởng xin-qua.example/nhan', 'http://x', 'www.qua', 'VAY.COM', 'quà.vn/A'])
    expect(
      (
        await signUp(
          `email: "", phone: "0912345678", pin_code: "${code}"`,
          `first_name: "${name}", last_name: "A"`,
        )
      ).error?.message,
    ).toBe('name_invalid');
  expect([plainName('Nguyễn Văn A.'), plainName('Nhận quà qua.example/a')]).toEqual([
    'Nguyễn Văn A.',
    'Nhận quà',
  ]);
  for (const name of ['Ng.Thị Lan', 'Nguyễn T.Anh', 'A.TUAN', 'Mr.Nam', 'Lan/Kế toán'])
    expect(checkedName(`${name} `)).toBe(name);
});
