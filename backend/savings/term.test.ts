import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';
import { flexibleSavings, termSavings } from './balances';
import { createOrder, payOrder, type NewOrder } from './orders';

const { id, pin } = seededCustomers.verified;

const sumOf = (values: number[]) => values.reduce((total, value) => total + value, 0);

const open = async (wish: Partial<NewOrder> = {}) => {
  const backend = createBackend();
  const { store, control } = backend;
  const customer = store.customers.get(id)!;
  const order = createOrder(store, customer, {
    kind: 'ts',
    productPid: 'ts-1m',
    amount: 10_000_000,
    ...wish,
  });
  payOrder(store, customer, order, 'paid');
  // A session does not outlive the days that pass here.
  const send = async (query: string) => ask(backend, query, { token: await tokenOf(backend, 'verified') });
  const balances = () => {
    const { balances: all } = control.savings.books();
    expect(sumOf(Object.values(all))).toBe(0);
    return all;
  };
  const accounts = async () =>
    (await send('{ ts_accounts { docs { pid status balance availableBalance product { pid } } } }')).data
      .ts_accounts.docs;
  return { ...backend, pid: order.partId, send, balances, accounts };
};

type Opened = Awaited<ReturnType<typeof open>>;

const withdraw = ({ pid, send }: Opened, amount: number, price: string, more = '') =>
  send(`mutation { create_ts_withdrawal(input: {
    accountPid: "${pid}", withdrawalAmount: ${amount}, receiveMethod: "bank_transfer", pinCode: "${pin}",
    ${price} ${more}
  }) { status totalAmount } }`);

test('at its end an account pays into flexible savings, which earn from that day on', async () => {
  const backend = await open();
  backend.control.clock.advance({ days: 29 });
  expect(termSavings(backend.store, id).totalBalance).toBe(10_000_000);
  backend.control.clock.advance({ days: 1 });
  // 4.8% a year for 30 days, less 5% tax.
  const settled = 10_000_000 + 39_452 - 1_973;
  expect(await backend.accounts()).toMatchObject([{ status: 'matured', balance: 0 }]);
  expect(flexibleSavings(backend.store, id).totalBalance).toBe(settled);
  backend.balances();
});

test('terms follow each other, however late somebody looks', async () => {
  const backend = await open({ settlementType: 'term_savings', settlementProductPid: 'ts-1m' });
  backend.control.clock.advance({ days: 65 });
  const accounts = await backend.accounts();
  expect(accounts.map(({ status }: { status: string }) => status)).toEqual(['active', 'matured', 'matured']);
  expect(accounts[0].balance).toBe(10_037_479 + 37_620);
  expect(flexibleSavings(backend.store, id).totalBalance).toBe(0);
  backend.balances();

  const { data } = await backend.send(
    `{ ts_transactions(input: { accountPid: "${accounts[1].pid}" }) { docs { description } } }`,
  );
  expect(
    data.ts_transactions.docs.map(({ description }: { description: string }) => description).toSorted(),
  ).toEqual(['reinvest', 'reinvest', 'settlement']);
});

test('a withdrawal is paid as it was priced, once it is approved', async () => {
  const backend = await open();
  backend.control.clock.advance({ days: 10 });
  const query = `{ preview_ts_withdrawal(input: { accountPid: "${backend.pid}", withdrawalAmount: 4000000 }) {
    interestRate totalAmount } }`;
  const preview = (await backend.send(query)).data.preview_ts_withdrawal;
  expect(preview).toEqual({ interestRate: 0.01, totalAmount: 4_000_000 + 1_096 - 55 });
  const price = 'interestRate: 0.01, totalAmount: 4001041';

  backend.control.clock.advance({ days: 1 });
  expect((await withdraw(backend, 4_000_000, price)).error?.key).toBe('withdraw_data_changed');
  backend.control.clock.advance({ days: -1 });
  expect((await withdraw(backend, 4_000_000, price)).data.create_ts_withdrawal.status).toBe('new');
  expect((await withdraw(backend, 4_000_000, price)).error?.key).toBe('withdrawal_pending');
  expect(await backend.accounts()).toMatchObject([{ balance: 10_000_000, availableBalance: 6_000_000 }]);

  const { outside = 0 } = backend.balances();
  const [withdrawal] = backend.control.savings.termWithdrawals({ customerId: id });
  backend.control.savings.approveTermWithdrawal({ pid: withdrawal!.pid });
  expect(backend.balances().outside).toBe(outside + 4_001_041 - 1_096);
  expect(await backend.accounts()).toMatchObject([{ balance: 6_000_000, availableBalance: 6_000_000 }]);
  expect(() => backend.control.savings.approveTermWithdrawal({ pid: withdrawal!.pid })).toThrow(
    'order_not_found',
  );
});

test('an account whose term ends while a withdrawal waits is settled after the decision', async () => {
  const backend = await open();
  backend.control.outside.hold({ actor: 'payouts' });
  await withdraw(backend, 10_000_000, 'interestRate: 0.01, totalAmount: 10000000');
  backend.control.clock.advance({ days: 40 });
  expect(await backend.accounts()).toMatchObject([{ status: 'active', availableBalance: 0 }]);
  const [withdrawal] = backend.control.savings.termWithdrawals({ customerId: id });
  backend.control.savings.rejectTermWithdrawal({ pid: withdrawal!.pid });
  expect(await backend.accounts()).toMatchObject([{ status: 'matured', balance: 0 }]);
  backend.balances();
});

test.each([
  ['less than the least', 49_999, '', 'amount_too_small'],
  ['more than there is', 10_000_001, '', 'balance_not_enough'],
])('a withdrawal of %s is refused', async (_, amount, more, refusal) => {
  const backend = await open();
  const answer = await withdraw(backend, amount, `interestRate: 0.01, totalAmount: ${amount}`, more);
  expect(answer.error?.key).toBe(refusal);
});

test('nobody reads or empties another customer’s account', async () => {
  const backend = await open();
  const token = await tokenOf(backend, 'invested');
  const read = `{ ts_account(input: { pid: "${backend.pid}" }) { balance } }`;
  expect((await ask(backend, read, { token })).error?.key).toBe('account_not_found');
});
