import { createBackend, seededCustomers } from '..';
import type { SeededName } from '../identity/seeds';
import { withdrawableOf } from '../savings/flexible';
import { ask, tokenOf } from '../testing';
import { createBuyOrder, declareSent, type BuyWish } from './buying';
import { FUNDS } from './catalogue';
import { growthOf, historyOf, latestPriceOf, unitPriceOf } from './prices';
import { accountsOf, unitsIn } from './records';
import { createSellOrder, type SellWish } from './selling';
import { fundAssets, worthOf } from './values';

const MILLION = 1_000_000;

const start = (name: SeededName = 'invested') => {
  const backend = createBackend();
  const { store, control } = backend;
  const { id } = seededCustomers[name];
  const customer = store.customers.get(id)!;
  const buy = (wish: Partial<BuyWish> = {}) =>
    createBuyOrder(store, customer, {
      fundId: 'fund-mvsf',
      amount: MILLION,
      rewardAmount: 0,
      isFromSavings: false,
      ...wish,
    });
  const account = () => accountsOf(store, id)[0]!;
  const sell = (wish: Partial<SellWish> = {}) =>
    createSellOrder(store, customer, {
      accountId: account().id,
      units: unitsIn(account().lots),
      receiveMethod: 'bank_transfer',
      ...wish,
    });
  const balances = () => control.savings.books().balances;
  const sumOfBooks = () => Object.values(balances()).reduce((sum, balance) => sum + balance, 0);
  return { backend, store, control, customer, buy, account, sell, balances, sumOfBooks };
};

test('a fund is bought in three ways, grows, and is sold to the bank and into flexible savings', () => {
  const { store, control, customer, buy, account, sell, balances, sumOfBooks } = start();
  control.savings.grantReward({ customerId: customer.id, amount: MILLION });
  const before = balances()[`flexible:${customer.id}`]!;

  const transfer = buy();
  const orders = [
    transfer,
    buy({ rewardAmount: MILLION }),
    buy({ isFromSavings: true, amount: 2 * MILLION }),
  ];
  expect(before - balances()[`flexible:${customer.id}`]!).toBe(2 * MILLION);
  control.clock.advance({ minutes: 1 });
  expect(orders.map(({ status }) => status)).toEqual(['waiting', 'success', 'success']);
  expect(declareSent(store, customer, transfer.id)).toBe(true);
  control.clock.advance({ seconds: 10 });
  control.clock.advance({ minutes: 1 });
  expect(transfer).toMatchObject({ status: 'success', unitPrice: unitPriceOf(store, 'MVSF') });
  expect(customer.invested_status.mutual_fund).toBe(true);
  expect(worthOf(store, account())).toMatchObject({ value: 4 * MILLION, profit: 0 });

  control.clock.advance({ days: 200 });
  const { value, profit } = worthOf(store, account());
  expect(value - profit).toBe(4 * MILLION);

  const first = sell({ units: 100 });
  expect(() => sell({ units: 100 })).toThrow('fund_units_not_enough');
  const rest = sell({ receiveMethod: 'flexible_savings' });
  control.clock.advance({ minutes: 1 });
  control.clock.advance({ minutes: 1 });
  expect([first.status, rest.status]).toEqual(['success', 'success']);
  // Held for more than 180 days: 1% as a fee, 0.1% as tax.
  const sold = Math.round(100 * first.unitPrice!);
  expect(first.amount).toBe(sold - Math.round(sold * 0.01) - Math.round(sold * 0.001));
  expect([account().lots, fundAssets(store, customer.id).balance]).toEqual([[], 0]);
  expect(sumOfBooks()).toBe(0);
});

test.each<[string, Partial<BuyWish>]>([
  ['fund_not_found', { fundId: 'fund-none' }],
  ['amount_too_small', { amount: 99_999 }],
  ['amount_too_small', { amount: 100_000.5 }],
  ['amount_too_large', { amount: 10_000_000_001 }],
  ['reward_balance_not_enough', { rewardAmount: 1 }],
  ['invalid_reward_amount', { rewardAmount: -MILLION }],
  ['balance_not_enough', { isFromSavings: true, amount: 9_000 * MILLION }],
])('a buy is refused: %s %j', (reason, wish) => {
  const { store, customer, buy } = start('verified');
  expect(() => buy(wish)).toThrow(reason);
  expect(fundAssets(store, customer.id).balance).toBe(0);
});

test.each<[string, Partial<SellWish>]>([
  ['fund_account_not_found', { accountId: 'mf-account-99' }],
  ['fund_units_too_few', { units: 0 }],
  ['fund_units_too_few', { units: -5 }],
  ['fund_units_too_few', { units: Number.NaN }],
  ['fund_units_too_few', { units: 1.005 }],
  ['fund_units_not_enough', { units: 1_000_000 }],
  ['receive_method_not_offered', { receiveMethod: 'cash' }],
])('a sale is refused: %s %j', (reason, wish) => {
  const { control, buy, sell, account } = start();
  buy({ isFromSavings: true });
  control.clock.advance({ minutes: 1 });
  const held = unitsIn(account().lots);
  expect(() => sell(wish)).toThrow(reason);
  expect(unitsIn(account().lots)).toBe(held);
});

test('who sells into flexible savings for the first time is a saver from then on', () => {
  const { control, store, customer, buy, sell } = start('verified');
  control.savings.grantReward({ customerId: customer.id, amount: MILLION });
  buy({ rewardAmount: MILLION });
  control.clock.advance({ minutes: 1 });
  sell({ receiveMethod: 'flexible_savings' });
  control.clock.advance({ minutes: 1 });
  control.clock.advance({ minutes: 1 });
  expect(withdrawableOf(store, customer.id)).toBeGreaterThan(900_000);
  expect(customer.invested_status.savings).toBe(true);
});

test('whose identity has to be proved anew can sell', () => {
  const { control, customer, buy, sell } = start();
  buy({ isFromSavings: true });
  control.clock.advance({ minutes: 1 });
  control.kyc.demand({ customerId: customer.id, reason: 'idcard_expired' });
  expect(sell().status).toBe('blocked');
});

test('what nobody pays for in time ends; money that comes later goes into flexible savings', () => {
  const { control, store, customer, buy, balances } = start();
  control.savings.grantReward({ customerId: customer.id, amount: 400_000 });
  const reward = balances()[`reward:${customer.id}`]!;
  const order = buy({ rewardAmount: 400_000 });
  control.outside.hold({ actor: 'transfers' });
  declareSent(store, customer, order.id);
  // Longer than any holidays, in which the banks rest.
  control.clock.advance({ days: 14 });
  expect(order.status).toBe('cancelled');
  // Friends may have earned some more by then.
  expect(balances()[`reward:${customer.id}`]).toBeGreaterThanOrEqual(reward);
  const before = balances()[`flexible:${customer.id}`]!;
  control.outside.release({ actor: 'transfers' });
  control.clock.advance({ seconds: 10 });
  expect(balances()[`flexible:${customer.id}`]! - before).toBeGreaterThanOrEqual(600_000);
  expect(order.status).toBe('cancelled');
});

test('an order that has ended unpaid is expected at no time', async () => {
  const { backend, control, buy } = start();
  const order = buy();
  control.clock.advance({ days: 1 });
  const query = `{ buy_order(input: { id: "${order.id}" }) { status batch_info { confirmed_at } } }`;
  const { data } = await ask(backend, query, { token: await tokenOf(backend, 'invested') });
  expect(data.buy_order).toEqual({ status: 'cancelled', batch_info: null });
});

test('an order and an account are their owner’s alone', async () => {
  const { backend, control, buy, account } = start();
  const order = buy({ isFromSavings: true });
  control.clock.advance({ minutes: 1 });
  const token = await tokenOf(backend, 'verified');
  const read = (field: string, id: string) =>
    ask(backend, `{ ${field}(input: { id: "${id}" }) { id } }`, { token });
  expect((await read('buy_order', order.id)).error?.message).toBe('order_not_found');
  expect((await read('mutual_fund_account', account().id)).error?.message).toBe('fund_account_not_found');
});

test('prices are the same whenever they are asked for, and growth is counted from them', () => {
  const { store, control } = start();
  const now = store.clock.now();
  const prices = FUNDS.map(({ code }) => unitPriceOf(store, code));
  control.clock.advance({ days: 40 });
  expect(FUNDS.map(({ code }) => unitPriceOf(store, code, now))).toEqual(prices);
  for (const fund of FUNDS) {
    const history = historyOf(store, fund);
    const growth = growthOf(store, fund);
    const latest = latestPriceOf(store, fund);
    expect(history.at(-1)).toEqual({ date: latest.date, unit_price: latest.price });
    for (const { value, fromDate } of growth) {
      const from = history.find(({ date }) => date === fromDate)!;
      expect(latest.price / from.unit_price - 1).toBeCloseTo(value, 4);
    }
  }
  // The index fund began in April 2026.
  const autumn = Date.parse('2026-10-15T12:00:00+07:00');
  control.clock.advance({ seconds: (autumn - store.clock.now()) / 1000 });
  expect(
    growthOf(
      store,
      FUNDS.find(({ code }) => code === 'MVEF')!,
    ),
  ).toHaveLength(6);
});
