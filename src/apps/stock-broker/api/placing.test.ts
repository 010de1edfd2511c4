import { services } from '@/core/graphql/services';
import { requestBrokerCode } from '@/core/stock';
import { clearCustomer } from '@/core/user';
import { connectBackend, signInAs } from '@/testing/backend';
import { seededCustomers } from '../../../../backend/index';
import { priceOf } from '../../../../backend/stocks/market/prices';
import { numberOf } from '../../../../backend/stocks/trading/records';
import { placeBrokerOrder } from './placing';

const { id: customerId } = seededCustomers.investor;

test('an order at the broker is not placed again by who tries again while nobody knows whether it arrived', async () => {
  const { control, store } = connectBackend();
  control.clock.advance({ seconds: (Date.parse('2027-03-10T10:00:00+07:00') - store.clock.now()) / 1000 });
  await clearCustomer();
  await signInAs('investor');
  control.trading.deposit({ customerId, account: 'broker', amount: 50_000_000 });
  const records = () => control.trading.records({ customerId, account: 'broker' });
  const before = records().orders.length;
  const placed = () => records().orders.slice(before);
  const price = priceOf(store, 'HPG');
  const order = async () => {
    await requestBrokerCode();
    const otp = control.trading.sentCode({ customerId })!;
    const wish = { stock_code: 'HPG', bidask_type: 'B', price, quantity: 100, otp };
    return placeBrokerOrder({ ...wish, buying_power: records().cash });
  };
  const loseTheAnswer = () => {
    control.faults.add({ kind: 'lost', operation: 'create_stock_order', times: 1 });
    control.faults.add({ kind: 'failing', operation: 'get_stock_transactions_history' });
  };
  loseTheAnswer();
  expect(await order()).toEqual({ isUnclear: true });
  control.faults.clear();
  control.clock.advance({ seconds: 60 });
  const { done } = await order();
  expect(placed().map(numberOf)).toEqual([done?.order_no]);
  // The customer was told: the same again is a new wish.
  await order();
  expect(placed()).toHaveLength(2);

  // One that never arrived is not the one of a moment ago, which the broker dates by its minute.
  control.faults.add({ kind: 'unreachable', operation: 'create_stock_order', times: 1 });
  control.clock.advance({ seconds: 15 });
  expect(await order()).toEqual({ isUnclear: true });
  await order();
  expect(placed()).toHaveLength(3);

  // Whoever has found an unclear order in the history, and orders the same again within the minute, may mean another one.
  jest.spyOn(services, 'askForMore').mockResolvedValueOnce(true);
  loseTheAnswer();
  await order();
  control.faults.clear();
  await order();
  expect(placed()).toHaveLength(5);
});
