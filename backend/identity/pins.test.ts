import { createBackend, seededCustomers, type Backend } from '../index.ts';
import { ask, tokenOf } from '../testing.ts';

const FIELDS = 'has_pin_code pin_type pin_allowed_attempts pin_unblock_at pin_enable_manual_unblock';
const { phone, pin } = seededCustomers.verified;

let backend: Backend;
let token: string;
beforeEach(async () => {
  backend = createBackend();
  token = await tokenOf(backend, 'verified');
});

/** Access tokens have expired by then. */
const later = async (time: { minutes?: number; days?: number }) => {
  backend.control.clock.advance(time);
  token = await tokenOf(backend, 'verified');
};

const record = async () => (await ask(backend, `{ me { ${FIELDS} } }`, { token })).data.me;

/** What the owner was told of changes. */
const warnings = () =>
  backend.control.identity.sentMessages().filter(({ text }) => /hãy gọi ngay/.test(text));

const validate = async (digits: string) => {
  const query = `mutation { validate_pin_code(input: { pin_code: "${digits}" }) {
    valid remain_attempts unblock_at pin_blocking_duration
  } }`;
  return (await ask(backend, query, { token })).data.validate_pin_code;
};

test('wrong PINs count down to a block of an hour, which no right PIN opens', async () => {
  const left = [];
  for (let attempt = 0; attempt < 5; attempt += 1) left.push((await validate('000000')).remain_attempts);
  expect(left).toEqual([4, 3, 2, 1, 0]);

  const blocked = await validate(pin);
  expect(blocked).toMatchObject({ valid: false, remain_attempts: 0, pin_blocking_duration: 1 });
  expect(await record()).toMatchObject({ pin_unblock_at: blocked.unblock_at, pin_allowed_attempts: 5 });

  await later({ minutes: 61 });
  expect(await record()).toMatchObject({ pin_unblock_at: null });
  expect(await validate('000000')).toMatchObject({ remain_attempts: 4, unblock_at: null });
  expect(await validate(pin)).toMatchObject({ valid: true, remain_attempts: 5 });
});

test('a block that support lifts has no end', async () => {
  backend.control.identity.blockPin({ customer: phone, manual: true });
  await later({ days: 30 });
  expect(await record()).toMatchObject({ pin_enable_manual_unblock: true, pin_unblock_at: null });
  expect((await validate(pin)).valid).toBe(false);
  backend.control.identity.unblockPin({ customer: phone });
  expect((await validate(pin)).valid).toBe(true);
});

test('a change needs the current PIN and another one, which may be longer but not shorter', async () => {
  const { pin } = seededCustomers.fourDigitPin;
  token = await tokenOf(backend, 'fourDigitPin');
  const change = (current: string, next: string) =>
    ask(
      backend,
      `mutation { update_pin_code(input: { current_pin_code: "${current}", new_pin_code: "${next}" }) }`,
      { token },
    );
  expect((await change('000000', '2468')).error?.message).toBe('invalid_pin_code');
  expect((await change(pin, '24681')).error?.message).toBe('invalid_pin_format');
  expect((await change(pin, pin)).error?.message).toBe('pin_code_unchanged');
  expect((await change(pin, '246810')).data.update_pin_code).toBe(true);
  expect(await record()).toMatchObject({ pin_type: '6-digit' });
  expect(warnings()[0]?.text).toMatch('mã PIN của bạn vừa được đổi');
  expect((await change('246810', '2468')).error?.message).toBe('pin_code_too_short');
  expect((await validate('246810')).valid).toBe(true);
});

test('a forgotten PIN is replaced with a code that went to the own number only', async () => {
  const reset = (to: string) => {
    const code = backend.control.identity.sentCode({ to });
    const input = `{ otp_code: "${code}", pin_code: "246810", phone: "${to}" }`;
    return ask(backend, `mutation { reset_pin_code(input: ${input}) }`, { token });
  };
  const stranger = seededCustomers.premium.phone;
  for (const to of [phone, stranger]) {
    await ask(backend, `mutation { send_phone_otp(input: { phone: "${to}" }) { status } }`);
  }
  expect((await reset(stranger)).error?.message).toBe('invalid_contact');
  expect((await reset(phone)).data.reset_pin_code).toBe(true);
  expect((await reset(phone)).error?.message).toBe('invalid_otp');
  expect(warnings().map(({ to }) => to)).toContain(seededCustomers.verified.email);
  expect((await validate('246810')).valid).toBe(true);
});

test('a first PIN is set once', async () => {
  token = await tokenOf(backend, 'withoutPin');
  const create = () => ask(backend, 'mutation { create_pin_code(input: { pin_code: "246810" }) }', { token });
  expect(await record()).toMatchObject({ has_pin_code: false, pin_type: null });
  expect((await create()).data.create_pin_code).toBe(true);
  expect((await create()).error?.message).toBe('pin_code_existed');
  expect(warnings()).toEqual([]);
  expect(await record()).toMatchObject({ has_pin_code: true, pin_type: '6-digit' });
});

test('who holds an unlocked phone resets nothing by a number or an address of their own', async () => {
  const run = async (mutation: string): Promise<any> => {
    const { data, error } = await ask(backend, `mutation { ${mutation} }`, { token });
    return error ?? Object.values(data)[0];
  };
  const [newPhone, newEmail] = ['0987654391', 'ke.gian@example.com'];
  const { email } = seededCustomers.verified;
  const wait = async (hours: number) => {
    backend.control.clock.advance({ hours });
    token = '';
    const { password } = seededCustomers.verified;
    const input = `{ email: "${newPhone}", password: "${password}", app_instance_id: "first phone" }`;
    token = (await run(`signin_v2(input: ${input}) { access_token }`)).access_token;
  };
  /** A code that went to the new number or address. */
  const code = async (to: string) => {
    const [kind, field] = to.includes('@') ? ['email_verification_code', 'email'] : ['phone_otp', 'phone'];
    await run(`send_${kind}(input: { ${field}: "${to}" }) { status }`);
    return backend.control.identity.sentCode({ to });
  };
  const byPhone = async () => `phone: "${newPhone}", otp_code: "${await code(newPhone)}"`;
  const byEmail = async () => `email: "${newEmail}", otp_code: "${await code(newEmail)}"`;
  const isNew = expect.objectContaining({
    message: 'contact_is_new',
    details: { resets_from: expect.any(String) },
  });

  await run(`update_my_phone(input: { phone: "${newPhone}", token: "${await code(newPhone)}" }) { id }`);
  expect(
    warnings()
      .map(({ to }) => to)
      .toSorted(),
  ).toEqual([phone, email].toSorted());
  await run(
    `update_my_email(input: { new_email: "${newEmail}", pin_code: "${await code(newEmail)}" }) { id }`,
  );
  expect(warnings().map(({ to }) => to)).toContain(newPhone);

  // The same number once more makes it no older, nor does another one in between.
  await wait(20);
  await run(`update_my_phone(input: { phone: "${newPhone}", token: "${await code(newPhone)}" }) { id }`);
  for (const by of [byPhone, byEmail])
    expect(await run(`reset_pin_code(input: { ${await by()}, pin_code: "246810" })`)).toEqual(isNew);
  const passwords = 'new_password: "Moi@123456", confirm_password: "Moi@123456"';
  for (const [kind, to, field] of [
    ['phone', newPhone, 'token'],
    ['email', newEmail, 'pin_code'],
  ] as const) {
    const typed = await code(to);
    const proof = `${kind}: "${to}", pin_code: "${typed}"`;
    expect(await run(`verify_${kind}(input: { ${kind}: "${to}", ${field}: "${typed}" }) { status }`)).toEqual(
      isNew,
    );
    expect(await run(`reset_pw_by_${kind}(input: { ${proof}, ${passwords} }) { id }`)).toEqual(isNew);
  }
  await wait(5);
  expect(await run(`reset_pin_code(input: { ${await byPhone()}, pin_code: "246810" })`)).toBe(true);
});
