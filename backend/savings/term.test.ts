import { calculateActualReceiveRolloverTermSaving } from '@/apps/term-saving/logic/interest';
import { createBackend, seededCustomers } from '..';
import { ask, tokenOf } from '../testing';
import { flexibleSavings, termSavings } from './balances';
import { createOrder, declareOrder, payOrder, type NewOrder } from './orders';
import { findProduct } from './products';
import { termMovements } from './term';

const { id, pin } = seededCustomers.verified;

const sumOf = (values: number[]) => values.reduce((total, value) => total + value, 0);

const WEDNESDAY = '2027-03-03T10:00:00+07:00';

const open = async (wish: Partial<NewOrder> = {}, boughtAt = WEDNESDAY) => {
  const backend = createBackend();
  const { store, control } = backend;
  store.clock.advance(Date.parse(boughtAt) - store.clock.now());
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

test('money that goes through an account within a day is paid for that day once', async () => {
  const backend = await open({}, '2027-03-03T00:00:30+07:00');
  const { control, store } = backend;
  control.clock.advance({ hours: 23, minutes: 2 });
  const total = 10_000_000 + 274 - 14;
  const wish = `interestRate: 0.01, totalAmount: ${total}, receiveMethod: "flexible_savings"`;
  const { data } = await backend.send(`mutation { create_ts_withdrawal(input: {
    accountPid: "${backend.pid}", withdrawalAmount: 10000000, pinCode: "${pin}", ${wish} }) { status } }`);
  expect(data.create_ts_withdrawal.status).toBe('new');
  control.clock.advance({ minutes: 50 });
  expect(flexibleSavings(store, id).totalBalance).toBe(total);
  control.clock.advance({ hours: 1 });
  expect(flexibleSavings(store, id).interestAmount).toBe(0);
  control.clock.advance({ days: 1 });
  // 4% a year for one day, less 5% tax.
  expect(flexibleSavings(store, id).interestAmount).toBe(1_096 - 55);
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

test.each([
  [20_000_000, 'ts-6m', 'ts-3m'],
  [7_000_000, 'ts-1m', 'ts-6m'],
  [86_000_000, 'ts-3m', 'ts-3m'],
])('%d đ in %s, then in %s: the next term pays what the app has foretold', async (amount, pid, nextPid) => {
  const [{ duration, matureInterestRate: rate }, next] = [findProduct(pid)!, findProduct(nextPid)!];
  const wish = { settlementType: 'term_savings', settlementProductPid: nextPid } as const;
  const { store, control } = await open({ amount, productPid: pid, ...wish });
  control.clock.advance({ days: duration + next.duration });
  const [, paid] = termMovements(store).filter(
    ({ description, customerId }) => description === 'settlement' && customerId === id,
  );
  const foretold = calculateActualReceiveRolloverTermSaving({
    depositAmount: amount,
    depositTerm: duration,
    matureInterestRate: rate.interestRate,
    rolloverRate: next.matureInterestRate.interestRate,
    rolloverTerm: next.duration,
    feeRate: 0,
  });
  expect(paid!.interest - paid!.tax).toBe(foretold.netInterestRollover);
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
  // What the term will pay goes by the balance that stands beside it.
  const forecast = '{ ts_accounts { docs { previewSettlement { interestAmount } } } }';
  expect((await backend.send(forecast)).data.ts_accounts.docs).toEqual([
    { previewSettlement: { interestAmount: 39_452 } },
  ]);

  const { outside = 0 } = backend.balances();
  const [withdrawal] = backend.control.savings.termWithdrawals({ customerId: id });
  backend.control.savings.approveTermWithdrawal({ pid: withdrawal!.pid });
  expect(backend.balances().outside).toBe(outside + 4_001_041 - 1_096);
  expect(await backend.accounts()).toMatchObject([{ balance: 6_000_000, availableBalance: 6_000_000 }]);
  expect(() => backend.control.savings.approveTermWithdrawal({ pid: withdrawal!.pid })).toThrow(
    'order_not_found',
  );
});

test('what happens at the end of a term is settled with that end', async () => {
  const backend = await open();
  const choose = () =>
    backend.send(`mutation { update_ts_account(input: {
      accountPid: "${backend.pid}", settlementType: "term_savings", settlementProductPid: "ts-3m"
    }) { message } }`);
  expect((await choose()).data.update_ts_account.message).toBe('success');
  backend.control.outside.hold({ actor: 'settlements' });
  backend.control.clock.advance({ days: 30 });
  expect((await choose()).error?.key).toBe('account_ended');
});

test.each([
  // 4.8% a year for 30 days on what stays, and 1% or, when it is refused, 4.8% on what waits.
  ['approved', 7_000_000 + 27_616 - 1_381],
  ['rejected', 10_000_000 + 27_616 - 1_381 + 11_836 - 592],
] as const)('a term settles while a withdrawal waits, also when it is then %s', async (decision, settled) => {
  const backend = await open();
  const { control, store, pid } = backend;
  control.outside.hold({ actor: 'payouts' });
  await withdraw(backend, 3_000_000, 'interestRate: 0.01, totalAmount: 3000000');
  control.clock.advance({ days: 30 });
  expect(await backend.accounts()).toMatchObject([{ pid, status: 'matured', availableBalance: 0 }]);
  expect(flexibleSavings(store, id).totalBalance).toBe(7_000_000 + 27_616 - 1_381);
  const [withdrawal] = control.savings.termWithdrawals({ customerId: id });
  const decide = { approved: 'approveTermWithdrawal', rejected: 'rejectTermWithdrawal' } as const;
  control.savings[decide[decision]]({ pid: withdrawal!.pid });
  expect(flexibleSavings(store, id).totalBalance).toBe(settled);
  expect(await backend.accounts()).toMatchObject([{ status: 'matured', balance: 0 }]);
  backend.balances();
});

test.each([
  ['2027-03-05T11:59:00+07:00', '2027-03-05T11:59:00+07:00'],
  ['2027-03-05T12:00:00+07:00', '2027-03-08T00:00:00+07:00'],
  ['2027-03-07T09:00:00+07:00', '2027-03-08T00:00:00+07:00'],
  ['2027-04-15T09:00:00+07:00', '2027-04-15T09:00:00+07:00'],
  ['2027-04-15T15:00:00+07:00', '2027-04-19T00:00:00+07:00'],
])('money that arrives at %s begins its term at %s', async (arrival, start) => {
  const { send, pid } = await open({}, arrival);
  const { data } = await send(`{ ts_account(input: { pid: "${pid}" }) { startDate maturityDate } }`);
  const startDate = new Date(start).toISOString();
  const maturityDate = new Date(Date.parse(start) + 30 * 24 * 60 * 60 * 1000).toISOString();
  expect(data.ts_account).toEqual({ startDate, maturityDate });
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

const wishFor = (productPid: string, more = '') =>
  `mutation { create_ts_account(input: { amount: 1000000, productPid: "${productPid}" ${more} }) { pid } }`;

test.each([
  ['a higher rank’s product', 'verified', wishFor('ts-6m-diamond'), 'product_not_found'],
  ['a higher rank’s rate', 'verified', '', 'product_not_found'],
  ['a VIP’s product', 'verified', wishFor('ts-6m-vip'), 'product_not_found'],
  ['a reward for an answer not given', 'verified', wishFor('ts-1m-challenge'), 'product_not_found'],
  ['first savings that friends are invited to', 'verified', wishFor('ts-3m-first'), 'first_savings_once'],
  ['first savings for a saver', 'invested', wishFor('ts-3m-first'), 'first_savings_once'],
  [
    'first savings as a next term',
    'verified',
    wishFor('ts-3m', 'settlementType: "term_savings", settlementProductPid: "ts-3m-first"'),
    'product_not_found',
  ],
  ['its own rank’s product', 'premium', wishFor('ts-6m-diamond'), undefined],
  ['what its list opens', 'premium', wishFor('ts-6m-vip'), undefined],
] as const)('who asks for %s', async (_, name, query, refusal) => {
  const backend = createBackend();
  const token = await tokenOf(backend, name);
  const flexible =
    'mutation { create_package(input: { offer: "offer-flexible-diamond", saving_amount: 1000000 }) { id } }';
  expect((await ask(backend, query || flexible, { token })).error?.key).toBe(refusal);
});

test('the best offer for first savings is for who was referred and has answered the question', async () => {
  const backend = createBackend();
  const token = await tokenOf(backend, 'verified');
  const customer = backend.store.customers.get(id)!;
  customer.completed_challenge = true;
  expect((await ask(backend, wishFor('ts-3m-first-challenge'), { token })).error?.key).toBe(
    'product_not_found',
  );
  customer.referred_code = 'FRIEND';
  expect((await ask(backend, wishFor('ts-3m-first-challenge'), { token })).error).toBeUndefined();
});

test('who saves already reads what friends are offered for their first savings, and can not buy it', async () => {
  const backend = createBackend();
  const token = await tokenOf(backend, 'invested');
  const { data } = await ask(backend, '{ ts_products { docs { pid } } }', { token });
  const pids = data.ts_products.docs.map(({ pid }: { pid: string }) => pid);
  expect(pids).toEqual(expect.arrayContaining(['ts-3m', 'ts-3m-first']));
  expect((await ask(backend, wishFor('ts-3m-first'), { token })).error?.key).toBe('first_savings_once');
});

test('first savings are bought once', async () => {
  const backend = createBackend();
  backend.store.customers.get(id)!.referred_code = 'FRIEND';
  const token = await tokenOf(backend, 'verified');
  const buy = () => ask(backend, wishFor('ts-3m-first'), { token });
  expect([(await buy()).error, (await buy()).error]).toEqual([undefined, undefined]);
  const [forgotten, order] = backend.control.savings.orders({ customerId: seededCustomers.verified.id });
  expect([forgotten?.cancelledAt, order?.cancelledAt]).toEqual([expect.any(Number), undefined]);
  declareOrder(backend.store, order!);
  expect((await buy()).error?.key).toBe('first_savings_once');
});

test('a purchase that is refused ends no earlier order', async () => {
  const backend = createBackend();
  backend.store.customers.get(id)!.referred_code = 'FRIEND';
  const token = await tokenOf(backend, 'verified');
  await ask(backend, wishFor('ts-3m-first'), { token });
  const { error } = await ask(backend, wishFor('ts-3m-first', 'paymentMethod: "flexible_savings"'), {
    token,
  });
  expect(error?.key).toBe('balance_not_enough');
  const [order] = backend.control.savings.orders({ customerId: seededCustomers.verified.id });
  expect(order?.cancelledAt).toBeUndefined();
});
