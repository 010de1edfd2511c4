import { createBackend, seededCustomers } from '../..';
import type { Customer } from '../../frame/customer';
import type { SeededName } from '../../identity/seeds';
import { readBooks } from '../../ledger/ledger';
import { noticesOf } from '../../notifications/notify';
import { grantReward } from '../../savings/rewards';
import type { Endpoint } from '../../schema/read';
import { ask, signature, tokenOf } from '../../testing';
import { priceOf } from '../market/prices';
import { COLLECTION_ACCOUNT, depositMessage, openAccount, virtualAccountOf } from './accounts';
import type { AccountKind } from './records';

const PIN = '135790';

/** A customer with an own account, on a Wednesday in Vietnam. */
const start = (time: string, { name = 'verified' as SeededName, cash = 2_000_000, reward = 0 } = {}) => {
  const backend = createBackend({ begins: Date.parse(`2027-03-10T${time}:00+07:00`) });
  const { control, store } = backend;
  const goTo = (moment: string) =>
    control.clock.advance({ seconds: (Date.parse(`${moment}:00+07:00`) - store.clock.now()) / 1000 });
  const { id: customerId } = seededCustomers[name];
  if (cash) control.trading.deposit({ customerId, account: 'own', amount: cash });
  if (reward) grantReward(store, store.customers.get(customerId)!, reward);

  const send = async (query: string, endpoint: Endpoint = 'stock', as = name): Promise<any> => {
    const token = await tokenOf(backend, as);
    const { data, error } = await ask(backend, query, { endpoint, token, headers: signature() });
    return error ?? Object.values(data)[0];
  };
  const place = (side: 'BUY' | 'SELL', instrument: string, quantity: number, more = '', pin = PIN) =>
    send(`mutation { place_order_by_quantity(input: {
      bidask_type: ${side}, instrument: "${instrument}", quantity: ${quantity}, pin_code: "${pin}" ${more}
    }) { status error_message order { id status matching_type price matching_price total_amount_placed
      total_pending_amount commission tax_amount reward_amount cancellable_at } } }`);
  const cancel = (id: string, pin = PIN, as = name) =>
    send(
      `mutation { cancel_order(order_id: "${id}", pin_code: "${pin}") { status error_message } }`,
      'stock',
      as,
    );
  const records = (account: AccountKind = 'own') => {
    const { balances } = readBooks(store);
    expect(Object.values(balances).reduce((sum, balance) => sum + balance, 0)).toBe(0);
    return { ...control.trading.records({ customerId, account }), reward: balances[`reward:${customerId}`] };
  };
  return { ...backend, customerId, goTo, send, place, cancel, records };
};

const failed = (error_message: string) => expect.objectContaining({ status: 'failed', error_message });

test('while the market is open an order is filled at once, and every dong of it is booked', async () => {
  const { control, place, records } = start('10:00');
  control.stocks.setPrice({ code: 'FPT', price: 100_050 });
  const { order } = await place('BUY', 'FPT', 10.01);
  // 10.01 shares are 1,001,500.5 đ; the fee is 0.15%.
  expect(order).toMatchObject({
    status: 'FULLY_FILLED',
    matching_type: 'MP',
    total_amount_placed: 1_001_501,
  });
  expect(order).toMatchObject({ commission: 1_502, tax_amount: 0, reward_amount: 0 });
  expect(records()).toMatchObject({
    cash: 2_000_000 - 1_001_501 - 1_502,
    account: { holdings: [{ code: 'FPT', quantity: 10.01, cost: 1_001_501 }] },
  });

  control.stocks.setPrice({ code: 'FPT', price: 110_000 });
  const { order: sale } = await place('SELL', 'FPT', 5);
  expect(sale).toMatchObject({ total_amount_placed: 550_000, commission: 825, tax_amount: 550 });
  expect(records()).toMatchObject({
    cash: 996_997 + 550_000 - 825 - 550,
    account: { holdings: [{ quantity: 5.01, cost: 501_251 }] },
  });
});

test('an order of the night holds its money and reward; cancelled it gives them back, or it is filled in the morning', async () => {
  const { control, goTo, place, cancel, records, send } = start('14:00', { reward: 50_000 });
  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  goTo('2027-03-10T20:00');
  const { order } = await place('BUY', 'HPG', 10, ', with_reward: true');
  // It may cost up to the next day's ceiling.
  expect(order).toMatchObject({
    status: 'QUEUED',
    matching_type: 'GTC',
    price: 26_750,
    matching_price: null,
  });
  expect(order).toMatchObject({ total_pending_amount: 267_500, commission: 401, reward_amount: 50_000 });
  expect(order.cancellable_at).toBe('2027-03-11T02:00:00.000Z');
  expect(records()).toMatchObject({ cash: 2_000_000 - 217_500 - 401, reward: 0 });

  expect(await cancel(order.id, '000000')).toMatchObject({
    message: 'invalid_pin_code',
    details: { remainPinRetries: 4 },
  });
  expect(await cancel(order.id, PIN, 'firstShares')).toEqual(failed('order_not_found'));
  expect(await cancel(order.id)).toMatchObject({ status: 'success' });
  expect(await cancel(order.id)).toEqual(failed('only_cancel_queued_order'));
  const cancelled = `{ order(id: "${order.id}") { ... on Order { status commission reward_amount } } }`;
  expect(await send(cancelled)).toEqual({ status: 'CANCELLED', commission: null, reward_amount: 0 });
  expect(records()).toMatchObject({ cash: 2_000_000, reward: 50_000 });

  const { order: next } = await place('BUY', 'HPG', 10, ', with_reward: true');
  goTo('2027-03-11T09:01');
  expect(await cancel(next.id)).toEqual(failed('only_cancel_queued_order'));
  goTo('2027-03-11T09:20');
  expect(records()).toMatchObject({
    cash: 2_000_000 - 200_000 - 375,
    reward: 0,
    orders: [{ status: 'CANCELLED' }, { status: 'FULLY_FILLED', fill: { reward: 50_000, value: 250_000 } }],
  });
  const older = `{ get_frs_stock_transactions(input: { statuses: ["FF"], limit: 0 }) { docs {
    matching_type bidask_type status reward_amount matching_time } } }`;
  expect(await send(older, 'frs-stock')).toEqual({
    docs: [
      {
        matching_type: 'GTC',
        bidask_type: 'B',
        status: 'FF',
        reward_amount: 50_000,
        matching_time: '2027-03-11T02:15:00.000Z',
      },
    ],
  });
});

test('a buy whose price runs away waits for it, and ends with the day', async () => {
  const { control, goTo, place, records } = start('14:00', { cash: 255_000 });
  control.stocks.setPrice({ code: 'HPG', price: 25_000 });
  goTo('2027-03-10T20:00');
  // The money is enough for 25,460 đ a share.
  expect((await place('BUY', 'HPG', 10)).order).toMatchObject({ price: 25_460 });
  control.stocks.setPrice({ code: 'HPG', price: 26_000 });
  goTo('2027-03-11T10:00');
  expect(records().orders).toMatchObject([{ status: 'PENDING_ACCEPTED' }]);
  goTo('2027-03-11T15:00');
  expect(records()).toMatchObject({ cash: 255_000, orders: [{ status: 'EXPIRED' }] });
});

test('an auction takes a buy that lacks money, and fills it when there is enough at its end', async () => {
  const { control, store, customerId, goTo, place, records } = start('09:05', { cash: 100_000 });
  control.stocks.setPrice({ code: 'VNM', price: 60_000 });
  expect((await place('BUY', 'VNM', 10)).order).toMatchObject({ matching_type: 'ATO', price: null });
  expect(records().cash).toBe(0);
  control.trading.deposit({ customerId, account: 'own', amount: 600_000 });
  goTo('2027-03-10T09:15');
  expect(records()).toMatchObject({ cash: 700_000 - 600_900, orders: [{ status: 'FULLY_FILLED' }] });

  goTo('2027-03-10T14:31');
  await place('BUY', 'VNM', 10);
  goTo('2027-03-10T14:45');
  const missing = 600_900 - 99_100;
  expect(records()).toMatchObject({
    cash: 99_100,
    orders: [{}, { status: 'EXPIRED', kind: 'ATC', missing }],
  });
  expect(noticesOf(store, customerId)[0]).toMatchObject({ news: 'stock_order_unpaid', amount: missing });
});

test('the reward pays the fee, too, when there is no other money', async () => {
  const { control, place, records } = start('10:00', { cash: 0, reward: 50_000 });
  control.trading.records({ customerId: seededCustomers.verified.id, account: 'own' });
  control.stocks.setPrice({ code: 'SHB', price: 15_000 });
  expect((await place('BUY', 'SHB', 3, ', with_reward: true')).order).toMatchObject({
    reward_amount: 45_067,
  });
  expect(records()).toMatchObject({ cash: 0, reward: 4_933 });
});

test.each([
  ['all the cash', 1_000_000, 0],
  ['the whole reward', 0, 1_000_000],
])('%s can be spent on shares: the fee is what they leave', async (_, cash, reward) => {
  const { control, place, records } = start('10:00', { cash, reward });
  control.trading.records({ customerId: seededCustomers.verified.id, account: 'own' });
  control.stocks.setPrice({ code: 'SHB', price: 20_000 });
  expect((await place('BUY', 'SHB', 50, ', with_reward: true')).order).toMatchObject({
    status: 'FULLY_FILLED',
    total_amount_placed: 1_000_000,
  });
  expect(records().cash).toBe(0);
});

test.each([
  ['more than there is', '10:00', 'BUY', 'FPT', 99, 'buying_power_not_enough'],
  ['shares that are not held', '10:00', 'SELL', 'FPT', 1, 'selling_stock_not_available'],
  ['a stock that is not on sale', '10:00', 'BUY', 'HVN', 1, 'stock_is_inactive'],
  ['an unknown stock', '10:00', 'BUY', 'XYZ', 1, 'stock_not_found'],
  ['a hundred shares', '10:00', 'BUY', 'SHB', 100, 'quantity_out_of_range'],
  ['a thousandth of a share', '10:00', 'BUY', 'FPT', 1.001, 'quantity_out_of_range'],
  ['less than nothing', '10:00', 'SELL', 'FPT', -1, 'quantity_out_of_range'],
  ['too little', '10:00', 'BUY', 'FPT', 0.01, 'total_amount_lower_than_min'],
  ['anything while the day is settled', '15:00', 'BUY', 'FPT', 1, 'can_not_place_order_in_eod_settlement'],
] as const)('%s is refused', async (_, time, side, code, quantity, refusal) => {
  const { place, records } = start(time);
  expect(await place(side, code, quantity)).toEqual(failed(refusal));
  expect(records()).toMatchObject({ cash: 2_000_000, orders: [] });
});

test('what waits to be sold is not sold twice, and wrong PINs end in a block', async () => {
  const { place, records } = start('20:00', { name: 'firstShares', cash: 0 });
  expect((await place('SELL', 'VNM', 12)).order).toMatchObject({ status: 'QUEUED' });
  expect(await place('SELL', 'VNM', 0.51)).toEqual(failed('selling_stock_not_available'));
  for (let left = 4; left > 0; left -= 1)
    expect((await place('SELL', 'FPT', 1, '', '111111')).details).toEqual({ remainPinRetries: left });
  for (const pin of ['111111', PIN])
    expect(await place('SELL', 'FPT', 1, '', pin)).toMatchObject({
      message: 'pin_retries_blocked',
      details: { expiredAt: expect.any(String) },
    });
  expect(records().orders.filter(({ status }) => status === 'QUEUED')).toHaveLength(1);
});

test('an order by amount buys as many hundredths of a share as it pays for', async () => {
  const { control, records, send } = start('10:00');
  control.stocks.setPrice({ code: 'FPT', price: 104_000 });
  const placed = await send(`mutation { place_order_by_amount(input: {
    bidask_type: BUY, instrument: "FPT", amount: 200000, pin_code: "${PIN}"
  }) { order { quantity total_amount_placed commission } } }`);
  expect(placed.order).toEqual({ quantity: 1.92, total_amount_placed: 199_680, commission: 299 });
  expect(records().cash).toBe(2_000_000 - 199_680 - 299);
  control.stocks.setPrice({ code: 'FPT', price: 100_000 });
  const whole = await send(`mutation { place_order_by_amount(input: {
    bidask_type: BUY, instrument: "FPT", amount: 115000, pin_code: "${PIN}"
  }) { order { quantity } } }`);
  expect(whole.order).toEqual({ quantity: 1.15 });
});

test.each([
  ['20:00', 'gtc_order', 'gtc_order_is_under_maintenance'],
  ['09:05', 'ato_order', 'place_order_being_maintenance'],
  ['14:35', 'atc_order', 'place_order_being_maintenance'],
])('at %s nothing is ordered or cancelled while %s is under maintenance', async (time, part, refusal) => {
  const { control, place, cancel, records } = start(time);
  const { order } = await place('BUY', 'FPT', 1);
  control.stocks.maintain({ [part]: true });
  expect(await place('BUY', 'FPT', 1)).toEqual(failed(refusal));
  expect(await cancel(order.id)).toEqual(failed(refusal));
  expect(records()).toMatchObject({ orders: [{ status: 'QUEUED' }] });
});

test('when buying is switched off, what is held can still be sold', async () => {
  const { control, place, send } = start('10:00');
  await place('BUY', 'FPT', 2);
  const path = 'documents/configs/stock_disable_features';
  control.documents.change({ path, fields: { disable_frs_buy: true } });
  expect(await place('BUY', 'FPT', 1)).toEqual(failed('block_create_frs_buy_order'));
  const older = `mutation { create_frs_stock_order_by_quantity_v2(input: {
    bidask_type: "B", stock_code: "FPT", quantity: 1, pin_code: "${PIN}" }) { message } }`;
  expect(await send(older, 'frs-stock')).toEqual({ message: 'block_create_frs_buy_order' });
  expect(await place('SELL', 'FPT', 2)).toMatchObject({ status: 'success' });
});

test('an order of the older service buys or sells, and nothing else', async () => {
  const { place, send, records } = start('10:00');
  await place('BUY', 'FPT', 2);
  // Every object knows this word.
  const wish = `bidask_type: "constructor", stock_code: "FPT", quantity: 2, pin_code: "${PIN}"`;
  const order = `mutation { create_frs_stock_order_by_quantity_v2(input: { ${wish} }) { message } }`;
  expect(await send(order, 'frs-stock')).toEqual({ message: 'invalid_bidask_type' });
  expect(records().orders).toHaveLength(1);
});

test('the exchange may be late, or reject', async () => {
  const { control, store, customerId, place, records } = start('10:00');
  control.outside.hold({ actor: 'exchange' });
  const { order } = await place('BUY', 'SHB', 10);
  expect(order.status).toBe('QUEUED');
  control.outside.release({ actor: 'exchange' });
  control.trading.refuse({ customerId, status: 'REJECTED' });
  expect((await place('BUY', 'SHB', 10)).order).toMatchObject({ status: 'REJECTED' });
  expect(records()).toMatchObject({ cash: 2_000_000, account: { holdings: [] } });
  control.trading.deposit({ customerId, account: 'normal', amount: 2_000_000 });
  control.trading.placeLimitOrder({
    customerId,
    account: 'normal',
    code: 'SHB',
    side: 'BUY',
    quantity: 10,
    price: priceOf(store, 'SHB'),
  });
  expect(noticesOf(store, customerId)[0]).toMatchObject({
    news: 'stock_order_rejected',
    at: store.clock.now(),
    link: `tamberlowv2://stock-portfolio/RODIZO/${records('normal').account.number}`,
  });
});

test('an order at the broker is cancelled with the code from an SMS', async () => {
  const { store, control, customerId, records, send } = start('10:00', { name: 'investor', cash: 0 });
  const { cash } = records('broker');
  const price = priceOf(store, 'SHB') - 1_000;
  const order = { customerId, account: 'broker', code: 'SHB', side: 'BUY', quantity: 100, price } as const;
  const { id } = control.trading.placeLimitOrder(order);
  expect(records('broker').cash).toBeLessThan(cash);
  const number = id.replace(/\D/g, '');
  const cancel = (otp: string) =>
    send(
      `mutation { cancel_stock_order(input: { order_no: "${number}", otp: "${otp}" }) { status } }`,
      'ws-stock',
    );
  await send('mutation { send_phone_otp { status } }', 'frs-stock');
  const code = control.trading.sentCode({ customerId })!;
  expect(code).toHaveLength(4);
  expect((await cancel(code === '0000' ? '1111' : '0000')).message).toBe('Invalid code');
  expect(await cancel(code)).toEqual({ status: 'success' });
  expect((await cancel(code)).message).toBe('Invalid code');
  expect(records('broker').cash).toBe(cash);
});

test.each([
  ['13:10', undefined],
  ['20:00', 'not_available_lo_time'],
])('at %s the broker answers an order: %s', async (time, refusal) => {
  const { control, store, customerId, send } = start(time, { name: 'investor', cash: 0 });
  await send('mutation { send_phone_otp { status } }', 'frs-stock');
  const order = `bidask_type: "S", stock_code: "SHB", quantity: 100, price: ${priceOf(store, 'SHB')}`;
  const otp = control.trading.sentCode({ customerId });
  const answer = await send(
    `mutation { create_stock_order(input: { ${order}, otp: "${otp}" }) { order_no } }`,
    'ws-stock',
  );
  expect(answer.message).toBe(refusal);
});

test('the closing auction fills an order by its price, or ends it that day', async () => {
  const { control, customerId, goTo, records } = start('14:35', { name: 'investor', cash: 0 });
  control.stocks.setPrice({ code: 'SHB', price: 15_000 });
  const wish = { customerId, account: 'broker', code: 'SHB', side: 'BUY', quantity: 100 } as const;
  const ids = [14_900, 15_000].map((price) => control.trading.placeLimitOrder({ ...wish, price }).id);
  const statuses = () =>
    records('broker').orders.flatMap(({ id, status }) => (ids.includes(id) ? status : []));
  expect(statuses()).toEqual(['QUEUED', 'QUEUED']);
  goTo('2027-03-10T14:45');
  expect(statuses()).toEqual(['EXPIRED', 'FULLY_FILLED']);
});

test('at the broker all the cash can go into shares, and the fee takes what is left', () => {
  const { control, customerId, records } = start('10:00', { cash: 0 });
  control.stocks.setPrice({ code: 'SHB', price: 16_100 });
  const wish = {
    customerId,
    account: 'broker',
    code: 'SHB',
    side: 'BUY',
    quantity: 100,
    price: 16_100,
  } as const;
  control.trading.deposit({ customerId, account: 'broker', amount: 1_610_000 });
  control.trading.placeLimitOrder(wish);
  expect(records('broker').orders.at(-1)).toMatchObject({ status: 'FULLY_FILLED', fill: { fee: 0 } });
  control.trading.deposit({ customerId, account: 'broker', amount: 1_620_000 });
  control.trading.placeLimitOrder(wish);
  expect(records('broker')).toMatchObject({ cash: 1_620_000 - 1_610_000 - 4_025 });
});

test('what a sale at the broker has cost is what the money was less by', async () => {
  const { control, store, customerId, records, send } = start('10:00', { name: 'investor', cash: 0 });
  const { cash } = records('broker');
  const wish = { code: 'SHB', side: 'SELL', quantity: 100, price: priceOf(store, 'SHB') } as const;
  control.trading.placeLimitOrder({ customerId, account: 'broker', ...wish });
  const history = `{ get_stock_transactions_history(input: { limit: 1 }) { docs { total_amount_placed commission } } }`;
  const [sale] = (await send(history, 'ws-stock')).docs;
  expect(cash + sale.total_amount_placed - sale.commission).toBe(records('broker').cash);
});

test('nobody has the account number of somebody else whose phone ends alike', () => {
  const { store } = createBackend();
  const people = ['+84901777888', '+84902777888'].map((phone, index) => {
    const person = store.customers.get(seededCustomers[index ? 'verified' : 'invested'].id)!;
    return Object.assign(person, { phone });
  });
  const numbers = people.flatMap((person) =>
    (['broker', 'normal', 'margin'] as const).map((kind) => openAccount(store, person, kind).number),
  );
  expect(new Set(numbers).size).toBe(6);
  expect(numbers[1]!.slice(0, -2)).toBe(numbers[2]!.slice(0, -2));
});

test('money for a number of the own account never reaches who has the phone number later', () => {
  const { control, store } = createBackend();
  const [first, next] = (['invested', 'verified'] as const).map((name) =>
    store.customers.get(seededCustomers[name].id)!,
  ) as [Customer, Customer];
  const cashOf = ({ id }: Customer) => control.trading.records({ customerId: id, account: 'own' }).cash;
  const before = [cashOf(first), cashOf(next)];
  const [content, virtual] = [depositMessage(store, first), virtualAccountOf(store, first)!];
  // The phone number changes hands.
  next.phone = first.phone;
  first.phone = '0987654321';
  control.trading.records({ customerId: next.id, account: 'own' });
  control.bank.creditTransfer({ accountNumber: COLLECTION_ACCOUNT, amount: 300_000, content });
  control.bank.creditTransfer({
    accountNumber: virtual.account_number,
    amount: 500_000,
    content: 'Nop tien',
  });
  expect([cashOf(first), cashOf(next)]).toEqual([before[0]! + 800_000, before[1]]);
});
