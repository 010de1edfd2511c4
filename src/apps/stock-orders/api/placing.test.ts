import { services } from '@/core/graphql/services';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../../backend/index';
import { placeOrder } from './placing';
import { placeTransaction } from './placingTransactions';

const { id: customerId } = seededCustomers.firstShares;

test('an order is not placed again by who tries again while nobody knows whether it arrived', async () => {
  const { control, store } = connectBackend();
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('firstShares');
  const records = () => control.trading.records({ customerId, account: 'own' });

  for (const [orderType, place] of [
    ['Buy', placeOrder],
    ['Sell', placeOrder],
    ['Buy', placeTransaction],
  ] as const) {
    const before = records().orders.length;
    const wish = { stock_code: 'FPT', orderType, type: 'quantity', value: 0.5, with_reward: false } as const;
    // What arrived has changed the buying power, so the next request is another one.
    const order = () => place({ ...wish, buying_power: records().cash, pin_code: '135790' });
    control.faults.add({ kind: 'lost', operation: 'pin_code', times: 1 });
    control.faults.add({ kind: 'failing', operation: 'orders' });
    expect(await order()).toEqual({ isUnclear: true });
    control.clock.advance({ seconds: 60 });
    expect(await order()).toEqual({ isUnclear: true });
    control.faults.clear();
    const { done } = await order();
    expect(records().orders.slice(before)).toEqual([expect.objectContaining({ id: done?.id })]);
    // The customer was told: the same again is a new wish.
    await order();
    expect(records().orders).toHaveLength(before + 2);

    // Whoever has found an unclear order in the history, and orders the same again, may mean another one.
    jest.spyOn(services, 'askForMore').mockResolvedValueOnce(true);
    control.faults.add({ kind: 'lost', operation: 'pin_code', times: 1 });
    control.faults.add({ kind: 'failing', operation: 'orders', times: 1 });
    expect(await order()).toEqual({ isUnclear: true });
    await order();
    expect(records().orders).toHaveLength(before + 4);
  }
});

test('an order for another amount does not stand for one that never arrived', async () => {
  const { control, store } = connectBackend();
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
  const order = (value: number) =>
    placeOrder({
      stock_code: 'FPT',
      orderType: 'Buy',
      type: 'amount',
      value,
      with_reward: false,
      buying_power: 1_000_000,
      pin_code: '135790',
    });
  control.faults.add({ kind: 'lost', operation: 'place_order_by_amount', times: 1 });
  control.faults.add({ kind: 'failing', operation: 'orders', times: 1 });
  expect(await order(200_000)).toEqual({ isUnclear: true });
  control.faults.add({ kind: 'unreachable', operation: 'place_order_by_amount', times: 1 });
  expect(await order(100_000)).toEqual({ isUnclear: true });
  expect((await order(100_000)).done?.total_pending_amount).toBe(100_000);
});
