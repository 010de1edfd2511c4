/*
 * Compares two ways to the own account's total: the balance the server names, and the cash holding
 * plus what waiting orders have bound, as `withOpenOrders` adds it up. Orders are placed straight
 * in the backend, then both are read again through the app's hooks. The number of orders is large
 * on purpose, so that a list cut off at some page size would show as a lower total.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useFRSAccountBalance, useFRSOrderMSAssets } from '@/core/stock';
import { connectBackend, signInAs } from '@/testing/backend';
import { grantReward } from '../../../backend/savings/rewards';
import { accountOf } from '../../../backend/stocks/trading/records';
import { placeOrder } from '../../../backend/stocks/trading/placing';
import { withOpenOrders } from './logic/totals';

test('however many orders wait, the account shows the same total', async () => {
  const { control, store } = connectBackend();
  // At night orders wait for the morning.
  const night = Date.parse('2027-03-10T21:00:00+07:00');
  control.clock.advance({ seconds: (night - store.clock.now()) / 1000 });
  await signInAs('firstShares');
  const { result } = await renderHook(() => ({
    balance: useFRSAccountBalance(),
    assets: useFRSOrderMSAssets(),
  }));
  const read = async () => {
    await act(async () => {
      await Promise.all([result.current.balance.fetchData(), result.current.assets.fetchData()]);
    });
    const { balance, assets } = result.current;
    const shown = withOpenOrders(assets.cashHolding?.total_account_balance ?? 0, assets.pendingTrans);
    return {
      count: assets.pendingTrans.length,
      shown,
      all: balance.balance.total_account_balance,
    };
  };
  const before = await read();
  // The two totals have to agree before any order of this test, or the later comparisons would
  // rest on a wrong start.
  expect(before.shown).toBe(before.all);

  const customer = store.customers.get('customer-first-shares')!;
  const account = accountOf(store, customer, 'own')!;
  // Sixty orders of 10,000 đ bind 600,000 đ of cash, which the shown total has to add back in
  // full.
  for (let index = 0; index < 60; index += 1)
    placeOrder(store, customer, account, { code: 'HPG', side: 'BUY', amount: 10_000 });
  placeOrder(store, customer, account, { code: 'VNM', side: 'SELL', quantity: 2 });
  // 60 purchases and one sale make 61, while both totals stay as they were: a waiting sale adds
  // nothing yet.
  expect(await read()).toEqual({ ...before, count: 61 });

  // What the reward pays of an order has left the reward, and is a part of the account until the order ends.
  grantReward(store, customer, 50_000);
  // Of the 80,000 đ the reward pays 50,000 and the account's own cash 30,000. The own part only
  // moves within the account, so the total rises by 50,000.
  placeOrder(store, customer, account, { code: 'HPG', side: 'BUY', amount: 80_000, withReward: true });
  const all = before.shown + 50_000;
  expect(await read()).toEqual({ shown: all, all, count: 62 });
});
