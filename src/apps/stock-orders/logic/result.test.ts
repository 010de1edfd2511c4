import { describeResult, type OrderResult } from './result';

const BUY: OrderResult = {
  kindOfOrder: 'MP',
  stockCode: 'FPT',
  stockPrice: 100.5,
  amount: 100_500,
  stockQuantity: 1,
  orderId: 'a1',
  orderType: 'Buy',
  bidaskType: 'B',
  matchingType: 'MP',
  buyType: 'quantity',
};
const SELL: OrderResult = { ...BUY, orderType: 'Sell', bidaskType: 'S' };
const valuesOf = (result: OrderResult) =>
  describeResult(result).rows.map(({ label, value }) => [label.split('.').at(-1), value]);

test.each([
  ['a filled buy', { ...BUY, status: 'FULLY_FILLED' }, 'buy_success', '100,500 đ', undefined],
  [
    'a waiting one',
    { ...BUY, status: 'QE' },
    'frs_pending_accept_buy',
    '100,500 đ',
    'buy_qe_transaction_note',
  ],
  [
    'one without an amount yet',
    { ...BUY, status: 'NEW', amount: 0 },
    'frs_pending_accept_buy',
    '--',
    'buy_qe_transaction_note',
  ],
  [
    'one whose status is new to the app',
    { ...BUY, status: 'PARTIALLY_FILLED' },
    'frs_pending_accept_buy',
    '100,500 đ',
    'buy_qe_transaction_note',
  ],
  ['one that has ended', { ...BUY, status: 'EXPIRED' }, 'buy_not_filled', '100,500 đ', 'not_filled_note'],
  ['a cancelled sale', { ...SELL, status: 'CA' }, 'sell_not_filled', '100,500 đ', 'not_filled_note'],
  [
    'a buy in an auction by amount',
    { ...BUY, status: 'QUEUED', matchingType: 'ATO', buyType: 'amount' as const },
    'frs_pending_accept_buy',
    '100,500 đ',
    'ato_atc_warning_content',
  ],
  [
    'a sale in an auction',
    { ...SELL, status: 'QUEUED', matchingType: 'ATC' },
    'frs_pending_accept_sell',
    '1.00 cp',
    'ato_atc_warning_content',
  ],
  [
    'a cancelled order at the broker',
    { ...BUY, kindOfOrder: 'LO', orderType: 'Cancel' as const, matchingType: undefined },
    'ws_cancel_send_to_acbs',
    '100,500 đ',
    undefined,
  ],
])('the result of %s', (_, result, title, headline, warning) => {
  const told = describeResult(result);
  expect(told.title).toBe(`stock.order_success.${title}`);
  expect(told.headline).toBe(headline);
  expect(told.warning).toBe(warning && `stock.order_success.${warning}`);
});

test('a buy tells its fee and what the reward paid, and a sale its tax', () => {
  const paid = { ...BUY, status: 'FULLY_FILLED', usingRewardBalance: 100_500, commission: 150 };
  expect(valuesOf(paid)).toEqual([
    ['stock_code', 'FPT'],
    ['amount_label', '1.00 cp'],
    ['matching_price', '100.50 nghìn đồng'],
    ['order_fee_label', '150 đ'],
    ['transaction_id', 'a1'],
    ['minus_from_bonus', '-100,500 đ'],
    ['minus_from_buying_power', '0 đ'],
  ]);
  expect(valuesOf({ ...SELL, status: 'FF', taxAmount: 0 })).toContainEqual(['tax_label', '0 đ']);
  expect(valuesOf({ ...SELL, status: 'QE', taxAmount: 0 }).map(([label]) => label)).not.toContain(
    'tax_label',
  );
});
