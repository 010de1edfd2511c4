import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';
import { OUTSIDE } from '../ledger/ledger';
import { flexibleSavings } from './balances';
import { addPackage } from './flexible';
import { createOrder, payOrder } from './orders';
import { FLEXIBLE_OFFER } from './products';

const DAY = 24 * 60 * 60 * 1000;
const { id, pin } = seededCustomers.verified;

const sumOf = (values: number[]) => values.reduce((total, value) => total + value, 0);

const open = (startsAt?: string) => {
  const backend = createBackend();
  const { store, control } = backend;
  if (startsAt) store.clock.advance(Date.parse(startsAt) - store.clock.now());
  const customer = store.customers.get(id)!;
  const deposit = (amount: number) =>
    payOrder(
      store,
      customer,
      createOrder(store, customer, { kind: 'fs', productPid: FLEXIBLE_OFFER.id, amount }),
      'paid',
    );
  const balances = () => {
    const { balances: all } = control.savings.books();
    expect(sumOf(Object.values(all))).toBe(0);
    return all;
  };
  return { backend, store, control, deposit, balances };
};

const withdraw = async (backend: ReturnType<typeof createBackend>, amount: number, pinCode: string = pin) =>
  ask(
    backend,
    `mutation { create_withdrawal(input: { amount: ${amount}, pin_code: "${pinCode}" }) { id transaction_id } }`,
    { token: await tokenOf(backend, 'verified') },
  );

test('money earns every day, and the profit of a month joins the balance on its last day, less tax', async () => {
  const { backend, store, deposit, balances } = open('2027-01-21T05:00:00+07:00');
  deposit(100_000_000);
  store.clock.advance(10 * DAY);
  // 4% a year is 10,958.9 a day: 109,589 in ten days, less 5%.
  expect(flexibleSavings(store, id)).toEqual({ totalBalance: 100_000_000, interestAmount: 104_110 });

  store.clock.advance(DAY);
  expect(flexibleSavings(store, id)).toEqual({ totalBalance: 100_114_521, interestAmount: 0 });
  expect(balances()).toMatchObject({ [`flexible:${id}`]: 100_114_521, tax: expect.any(Number) });

  const query = `{
    total_fs_profit_received
    groupTransactions(input: { filter: { description: ["savings_interest"] } }) {
      docs { amount gross_interest_amount tax_amount created_at }
    }
  }`;
  const { data } = await ask(backend, query, { token: await tokenOf(backend, 'verified') });
  expect(data).toEqual({
    total_fs_profit_received: 114_521,
    groupTransactions: {
      docs: [
        {
          amount: 114_521,
          gross_interest_amount: 120_548,
          tax_amount: 6_027,
          created_at: '2027-01-31T16:59:59.000Z',
        },
      ],
    },
  });
});

test('what is rounded up in one month is missing in another: crumbs earn no more than their rate', () => {
  const { store, control } = open('2027-01-01T05:00:00+07:00');
  const crumb = { customerId: id, amount: 160, from: OUTSIDE, memo: 'crumb' };
  const crumbs = Array.from({ length: 50 }, () => addPackage(store, crumb));
  control.clock.advance({ days: 365 });
  expect(sumOf(crumbs.map(({ received }) => received))).toBeLessThan(50 * (160 * 0.04 + 1));
});

test.each([
  ['2027-03-04T20:00:00+07:00', 'at once', 1],
  ['2027-03-05T08:00:00+07:00', 'on Monday', 4],
  ['2027-03-07T08:00:00+07:00', 'on Monday', 2],
  ['2027-04-16T08:00:00+07:00', 'after the holiday and the weekend', 4],
])('money that arrives at %s begins to earn %s', (arrival, _, days) => {
  const { store, deposit } = open(arrival);
  deposit(100_000_000);
  store.clock.advance((days - 1) * DAY);
  expect(flexibleSavings(store, id).interestAmount).toBe(0);
  store.clock.advance(DAY);
  expect(flexibleSavings(store, id).interestAmount).toBe(10_411);
});

test('a withdrawal waits apart until it is approved, or comes back whole', async () => {
  const { backend, store, control, deposit, balances } = open();
  deposit(1_000_000);
  deposit(500_000);
  control.savings.setWithdrawalFee({ rate: 0.002 });
  await withdraw(backend, 1_200_000);
  const [first] = control.savings.withdrawals({ customerId: id });
  expect(first).toMatchObject({ status: 'new', amount: 1_200_000, fee: 2_400 });
  expect(flexibleSavings(store, id).totalBalance).toBe(300_000);
  control.savings.rejectWithdrawal({ id: first!.id });
  expect(flexibleSavings(store, id).totalBalance).toBe(1_500_000);
  expect(() => control.savings.approveWithdrawal({ id: first!.id })).toThrow('order_not_found');
  control.clock.advance({ seconds: 10 });

  const outside = balances().outside!;
  await withdraw(backend, 1_500_000);
  const second = control.savings.withdrawals({ customerId: id }).at(-1)!;
  control.savings.approveWithdrawal({ id: second.id });
  expect(balances()).toMatchObject({ [`flexible:${id}`]: 0, fees: 3_000, outside: outside + 1_497_000 });
});

test('a higher rank has larger withdrawals paid at once', async () => {
  const { backend, control, deposit } = open();
  deposit(200_000_000);
  const withdrawAs = async (tier: string) => {
    control.tiers.setTier({ customer: seededCustomers.verified.phone, tier });
    await withdraw(backend, 60_000_000);
    control.clock.advance({ seconds: 10 });
    return control.savings.withdrawals({ customerId: id }).at(-1)?.status;
  };
  expect(await withdrawAs('regular')).toBe('new');
  expect(await withdrawAs('silver')).toBe('success');
});

test('who takes out all gets the profit of the month, too', async () => {
  const { backend, store, deposit, balances } = open('2027-01-11T05:00:00+07:00');
  deposit(20_000_000);
  store.clock.advance(10 * DAY);
  expect((await withdraw(backend, 20_000_000)).error?.key).toBe('remaining_balance_too_small');
  expect((await withdraw(backend, 20_020_822)).error).toBeUndefined();
  expect(flexibleSavings(store, id)).toEqual({ totalBalance: 0, interestAmount: 0 });
  store.clock.advance(30 * DAY);
  expect(flexibleSavings(store, id)).toEqual({ totalBalance: 0, interestAmount: 0 });
  balances();
});

test.each([
  ['a wrong PIN', 100_000, '000000', 'invalid_pin_code'],
  ['less than the least', 49_999, pin, 'amount_too_small'],
  ['a part of a dong', 100_000.5, pin, 'amount_too_small'],
  ['more than there is', 1_000_001, pin, 'balance_not_enough'],
  ['a rest that could not be withdrawn', 950_001, pin, 'remaining_balance_too_small'],
])('a withdrawal with %s moves nothing', async (_, amount, pinCode, refusal) => {
  const { backend, store, deposit } = open();
  deposit(1_000_000);
  expect((await withdraw(backend, amount, pinCode)).error?.message).toBe(refusal);
  expect(flexibleSavings(store, id).totalBalance).toBe(1_000_000);
});

type Opened = ReturnType<typeof open>;

test.each<[string, string, (opened: Opened) => unknown, string]>([
  [
    'without a verified bank account',
    '2027-03-03T10:00:00+07:00',
    ({ store }) => (store.customers.get(id)!.bank_info!.verified = false),
    'withdraw_conditions_not_met',
  ],
  [
    'whose identity has to be proved anew',
    '2027-03-03T10:00:00+07:00',
    ({ control }) => control.kyc.demand({ customerId: id, reason: 'id_expired' }),
    'kyc_required',
  ],
  [
    'while the savings are merged at night',
    '2027-03-03T00:10:00+07:00',
    ({ control }) => control.system.setMaintenance({ type: 'sa_merging', status: 'active' }),
    'withdrawals_rest',
  ],
  [
    'right after the last time',
    '2027-03-03T10:00:00+07:00',
    ({ backend }) => withdraw(backend, 50_000),
    'withdrawal_too_soon',
  ],
])('nobody withdraws %s', async (_, time, prepare, refusal) => {
  const opened = open(time);
  opened.deposit(1_000_000);
  await prepare(opened);
  expect((await withdraw(opened.backend, 100_000)).error?.key).toBe(refusal);
});
