import { createBackend, seededCustomers } from '..';
import { SHARED_ACCOUNT } from '../bank/accounts';
import { changeDocument } from '../documents';
import type { SeededName } from '../identity/seeds';
import { DAY, midnight } from '../frame/workingDays';
import { noticesOf } from '../notifications/notify';
import { ask, tokenOf } from '../testing';
import type { Answers } from './plans';
import { issuePolicy, statusOf, type Wish } from './policies';

const vehicle: Answers = {
  VEHCILE_INSURANCE_DRIVER_NAME: 'Lê Thị Thu Hà',
  COMMON_ADDRESS: '12 Hàng Bông, Hà Nội',
  VEHICLE_INSURANCE_VIN_NUMBER: 'RLHJF5800NZ123456',
  VEHICLE_INSURANCE_REGISTRATION_PLATE: '29A1-123.45',
};
const motorbike: Answers = { ...vehicle, VEHICLE_INSURANCE_MOTOR_TYPE: 'motor-over-50' };
const another: Answers = { ...motorbike, VEHICLE_INSURANCE_VIN_NUMBER: 'RLHJF5800NZ654321' };
const car: Answers = {
  ...vehicle,
  VEHICLE_INSURANCE_VEHICLE_BRAND: 'Toyota',
  VEHICLE_INSURANCE_AUTO_USAGE_PURPOSE: 'private',
  VEHICLE_INSURANCE_AUTO_TYPE: 'private-car',
  VEHICLE_INSURANCE_AUTO_SLOT: 'private-car-7',
};

const start = (name: SeededName = 'invested') => {
  // At noon no month ends, which would bring the savings their profit.
  const backend = createBackend({ begins: midnight(Date.now()) + DAY / 2 });
  const { store, control } = backend;
  const { id: customerId } = seededCustomers[name];
  const buy = (wish: Partial<Wish> = {}) =>
    issuePolicy(store, store.customers.get(customerId)!, {
      planId: 'plan-motorbike',
      insurerId: 'insurer-pvi',
      email: 'thuha@tamberlow.example',
      years: 1,
      start: new Date(store.clock.now() + DAY).toISOString(),
      isRenewal: false,
      paymentMethod: 'BANK_TRANSFER',
      answers: motorbike,
      ...wish,
    });
  const paid = () => control.insurance.premiums();
  return { backend, store, control, customerId, buy, paid };
};

test('a transfer arrives by itself, and buys the policy that its content names', () => {
  const { store, control, customerId, buy, paid } = start();
  const [first, second] = [buy(), buy({ years: 3, answers: another })];
  expect([first.premium, second.premium]).toEqual([66_000, 198_000]);
  control.clock.advance({ seconds: 50 });
  expect([statusOf(store, first), paid()]).toEqual(['NEW', 0]);
  const transfer = {
    accountNumber: SHARED_ACCOUNT.accountNumber,
    amount: 198_000,
    content: `QR${second.content}`,
  };
  expect(control.bank.creditTransfer(transfer)).toEqual({ paid: second.transactionId });
  expect(statusOf(store, second)).toBe('PROCESSING');
  expect(store.holdingsOf(customerId)).toBeGreaterThan(198_000);
  control.clock.advance({ seconds: 10 });
  control.clock.advance({ seconds: 5 });
  expect([statusOf(store, first), statusOf(store, second)]).toEqual(['SUCCESS', 'SUCCESS']);
  expect([paid(), first.number]).toEqual([264_000, 'PVI610001']);
});

test('a cover’s end is told of two weeks ahead, unless the vehicle is covered for longer', () => {
  const { store, control, customerId, buy } = start();
  const told = () =>
    noticesOf(store, customerId)
      .map(({ news }) => news)
      .filter((news) => news.startsWith('insurance_end'));
  const policy = buy({ paymentMethod: 'FLEXIBLE_SAVINGS' });
  control.clock.advance({ days: 350 });
  expect(told()).toEqual([]);
  control.clock.advance({ days: 3 });
  expect(told()).toEqual(['insurance_ends']);
  const next = new Date(policy.endsAt + 1000).toISOString();
  buy({ paymentMethod: 'FLEXIBLE_SAVINGS', isRenewal: true, start: next });
  control.clock.advance({ days: 20 });
  expect(statusOf(store, policy)).toBe('EXPIRED');
  expect(told()).toEqual(['insurance_ends']);
});

test('a vehicle is sold the same cover for one time only, however often it is renewed', () => {
  const { store, control, buy, paid } = start();
  const policy = buy({ paymentMethod: 'FLEXIBLE_SAVINGS' });
  const renewal = { isRenewal: true, start: new Date(policy.endsAt + 1000).toISOString() };
  buy({ ...renewal, paymentMethod: 'FLEXIBLE_SAVINGS' });
  for (const wish of [{}, renewal]) expect(() => buy(wish)).toThrow('already_insured');
  buy({ ...renewal, answers: another });
  control.clock.advance({ minutes: 2 });
  expect([paid(), statusOf(store, policy)]).toEqual([3 * policy.premium, 'SUCCESS']);
});

test('a cover that was asked for twice by transfer is paid for once; other money for it is saved', () => {
  const { store, control, customerId, buy, paid } = start();
  const [first, second] = [buy(), buy()];
  const before = store.holdingsOf(customerId);
  control.clock.advance({ minutes: 2 });
  expect([statusOf(store, first), statusOf(store, second), paid()]).toEqual(['PROCESSING', 'FAILED', 66_000]);
  expect(store.holdingsOf(customerId) - before).toBe(2 * 66_000);
});

test('savings pay once; the cover ends by the clock', () => {
  const { store, control, customerId, buy, paid } = start();
  const balance = () => control.savings.books().balances[`flexible:${customerId}`]!;
  const before = balance();
  const policy = buy({ planId: 'plan-car', answers: car, paymentMethod: 'FLEXIBLE_SAVINGS' });
  expect([before - balance(), paid()]).toEqual([873_400, 873_400]);
  control.clock.advance({ seconds: 5 });
  expect(statusOf(store, policy)).toBe('SUCCESS');
  control.clock.advance({ seconds: (policy.endsAt - store.clock.now()) / 1000 - 1 });
  expect(statusOf(store, policy)).toBe('SUCCESS');
  control.clock.advance({ seconds: 1 });
  expect([statusOf(store, policy), paid()]).toEqual(['EXPIRED', 873_400]);
});

test('what nobody pays for in time fails, and its transfer buys nothing later', () => {
  const { store, control, buy, paid } = start();
  control.outside.hold({ actor: 'transfers' });
  const policy = buy();
  // The money may be on its way until banks have had a working day.
  control.clock.advance({ hours: 24 });
  expect(statusOf(store, policy)).toBe('NEW');
  control.clock.advance({ days: 10 });
  expect(statusOf(store, policy)).toBe('FAILED');
  control.bank.creditTransfer({
    accountNumber: SHARED_ACCOUNT.accountNumber,
    amount: policy.premium,
    content: policy.content,
  });
  expect([statusOf(store, policy), paid()]).toEqual(['FAILED', 0]);
});

test('a cover that should have begun before its transfer came begins with it, and is as long', () => {
  const { store, control, buy } = start();
  control.outside.hold({ actor: 'transfers' });
  const tomorrow = midnight(store.clock.now()) + DAY;
  const policy = buy({ start: new Date(tomorrow).toISOString() });
  const length = policy.endsAt - policy.startsAt;
  control.clock.advance({ seconds: (tomorrow - store.clock.now()) / 1000 + 3600 });
  control.bank.creditTransfer({
    accountNumber: SHARED_ACCOUNT.accountNumber,
    amount: policy.premium,
    content: policy.content,
  });
  expect(policy.startsAt).toBe(policy.paidAt);
  expect(policy.endsAt - policy.startsAt).toBe(length);
});

test('what the screens would not offer is refused', () => {
  const { store, control, customerId, buy, paid } = start();
  const savings = 'FLEXIBLE_SAVINGS';
  const refused: [Partial<Wish>, string][] = [
    [{ planId: 'plan-car', answers: motorbike }, 'information_missing'],
    [{ answers: car }, 'choice_not_offered'],
    [{ answers: { ...motorbike, VEHICLE_INSURANCE_MOTOR_TYPE: 'private-car-7' } }, 'choice_not_offered'],
    [
      { planId: 'plan-car', answers: { ...car, VEHICLE_INSURANCE_AUTO_TYPE: 'business-taxi' } },
      'choice_not_offered',
    ],
    [{ answers: { ...motorbike, VEHICLE_INSURANCE_REGISTRATION_PLATE: ' ' } }, 'information_missing'],
    [{ insurerId: 'insurer-tan' }, 'plan_not_on_sale'],
    [{ years: 0 }, 'duration_not_offered'],
    [{ planId: 'plan-car', answers: car, years: 2 }, 'duration_not_offered'],
    [{ email: '0901234505' }, 'invalid_email'],
    [{ start: '2020-01-01T00:00:00.000Z' }, 'start_in_past'],
    [{ start: 'tomorrow' }, 'start_in_past'],
    [{ start: '+275760-09-01T00:00:00.000Z' }, 'start_too_late'],
    [{ start: new Date(store.clock.now() + 60_000).toISOString(), isRenewal: true }, 'start_too_soon'],
  ];
  for (const [wish, reason] of refused) expect(() => buy(wish)).toThrow(reason);
  const listOf = (members: string[]) =>
    changeDocument(store, 'realtime/insurance_white_list', { apply_only_in_white_list: true, members });
  listOf([]);
  expect(() => buy()).toThrow('insurance_not_open');
  listOf([customerId]);
  control.insurance.endPlan({ planId: 'plan-motorbike' });
  expect(() => buy()).toThrow('plan_not_on_sale');
  expect(() => start('new').buy({ paymentMethod: savings })).toThrow('kyc_required');
  expect(() => start('withoutContract').buy({ paymentMethod: savings })).toThrow('contract_required');
  expect(() => start('verified').buy({ paymentMethod: savings })).toThrow('balance_not_enough');
  expect(paid()).toBe(0);
});

test('customers read their own policies, page by page, and nobody else’s', async () => {
  const { backend, control, buy } = start();
  const policies = [buy(), buy({ answers: another }), buy({ planId: 'plan-car', answers: car })];
  control.clock.advance({ minutes: 1 });
  control.clock.advance({ seconds: 5 });
  const read = async (name: SeededName, query: string) =>
    (await ask(backend, query, { endpoint: 'stock', token: await tokenOf(backend, name) })).data;
  const page = (after: string) =>
    `{ insurance_policies(first: 2, reverse: true, query: "status:SUCCESS"${after}) {
      nodes { id } page_info { end_cursor has_next_page }
    } }`;
  const { insurance_policies: first } = await read('invested', page(''));
  expect(first.nodes.map(({ id }: { id: string }) => id)).toEqual([policies[2]!.id, policies[1]!.id]);
  const { insurance_policies: next } = await read(
    'invested',
    page(`, after: "${first.page_info.end_cursor}"`),
  );
  expect(next).toMatchObject({ nodes: [{ id: policies[0]!.id }], page_info: { has_next_page: false } });
  const one = `{ insurance_policy(policy_id: "${policies[0]!.id}") {
    ... on InsurancePolicy { document_url } ... on InsurancePolicyNotFoundError { error_message }
  } }`;
  expect(await read('verified', one)).toEqual({ insurance_policy: { error_message: 'policy_not_found' } });
  const { insurance_policy: own } = await read('invested', one);
  const certificate = await backend.fetch(own.document_url);
  expect(certificate.headers.get('content-type')).toBe('application/pdf');
});
