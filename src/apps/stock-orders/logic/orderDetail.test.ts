/*
 * Checks how an order becomes the rows and the warning of its detail page. Most tests change a few
 * fields of one waiting order through describe and read single rows; the last starts from an order
 * in the partner's form, which fromPartner turns into the common one. The expected texts are keys,
 * not translations.
 */
import {
  fromPartner,
  getCorrespondingStockOrderData,
  rowsOf,
  type DetailedOrder,
  type OrderDetailContent,
} from './orderDetail';

/**
 * Stands in for the translator: it drops the key up to its last dot and appends the values, so a
 * key ending in .warning_cancel_label with two times gives "warning_cancel_label 09:15:00
 * 14:29:59".
 */
const t = (key: string, values?: object) =>
  `${key.replace(/.*\./, '')}${values ? ` ${Object.values(values).join(' ')}` : ''}`;

const waiting: DetailedOrder = {
  id: 'stock-order-26a1b2c3d4',
  instrument: 'HPG',
  bidask_type: 'BUY',
  status: 'QUEUED',
  matching_type: 'MP',
  quantity: 10,
  price: 26_750,
  tax_amount: 0,
};

/**
 * The given fields win over those of the waiting order, and an explicit null does too, which is
 * how a missing price is tested.
 */
const describe = (order: DetailedOrder, marketStatus?: string) =>
  getCorrespondingStockOrderData({ ...waiting, ...order }, t, { marketStatus });
const valueOf = ({ rowData }: OrderDetailContent, field: keyof OrderDetailContent['rowData']) =>
  rowData[field]?.value;

test('an order shows what is known of it, and leaves open what is not', () => {
  // With nothing changed, the ID row shows the last eight characters of the id in capitals:
  // 26a1b2c3d4 ends in A1B2C3D4. The matching price isn't known yet and shows dashes, while a tax
  // of 0 is known and shows as 0 đ.
  const content = describe({});
  expect(rowsOf(content)).toHaveLength(15);
  expect(content.rowData).toMatchObject({
    ID: { value: 'A1B2C3D4' },
    QUANTITY: { value: '10.00' },
    ORDER_PRICE: { value: '26,750 đ' },
    MATCHING_PRICE: { value: '--' },
    TAX_AMOUNT: { value: '0 đ' },
  });
  // For a cancelled order this row gives the time of its last update under another label.
  const cancelled = describe({ status: 'CANCELLED', updated_at: '2027-03-10T21:05:00' }).rowData
    .CANCELABLE_AT;
  expect(cancelled).toEqual({ label: 'cancel_time_label', value: '10/03/2027 21:05' });
});

test.each([
  ['MP', undefined, 'warning_cancel_label 09:15:00 14:29:59'],
  ['NEW_KIND', undefined, 'warning_cancel_anytime'],
  ['GTC', 'CLOSED', 'gtc_warning_cancel_label'],
  ['GTC', 'LUNCH_BREAK', 'gtc_warning_cancel_lunch'],
  ['GTC', 'OPENING', undefined],
])('a waiting %s order while the market is %s warns: %s', (matching_type, marketStatus, warning) => {
  expect(describe({ matching_type }, marketStatus).warningMessage).toBe(warning);
  // The same order once filled has nothing left to cancel, so its warning is an empty string
  // whatever the market does.
  expect(describe({ matching_type, status: 'FULLY_FILLED' }, marketStatus).warningMessage).toBe('');
});

test('each kind of order has its own words', () => {
  // Without a price the session's name fills the row; the ATC order below has one and shows it.
  expect(valueOf(describe({ matching_type: 'ATO', price: null }), 'ORDER_PRICE')).toBe('ATO');
  expect(valueOf(describe({ matching_type: 'ATC', price: 25_000 }), 'ORDER_PRICE')).toBe('25,000 đ');
  expect(describe({ matching_type: 'GTC', bidask_type: 'SELL' }).rowData.ORDER_PRICE).toEqual({
    label: 'min_matching_price_label',
    value: '26,750 đ',
    tooltip: { title: 'min_matching_price_label', description: 'min_matching_price_description' },
  });
  // The type alone doesn't settle the words: two STG orders differ by their origin.
  const kindOf = (matching_type: string, origin: string) =>
    valueOf(describe({ matching_type, origin }), 'MATCHING_TYPE');
  expect(kindOf('DIV', 'dividend')).toBe('dividend_label');
  expect(kindOf('STG', 'stock_gift_2027')).toBe('free_stock_label');
  expect(kindOf('STG', 'convert_from_gift')).toBe('share_bonus_label');
  // The matching type is still MP here, so the origin has the say over both the kind and the
  // price, while the quantity stays.
  const moved = describe({ origin: 'convert_from_thematic_basket_1' });
  expect([
    valueOf(moved, 'MATCHING_TYPE'),
    valueOf(moved, 'ORDER_PRICE'),
    valueOf(moved, 'QUANTITY'),
  ]).toEqual(['convert_from_thematic_label', '--', '10.00']);
});

test("an order at the partner is shown without the app's own deadlines", () => {
  // Not merged with the waiting order, so the rows rest only on what the partner sends; its
  // separate date and time become one CREATED_AT.
  const order = fromPartner({
    order_id: 'MV1',
    execute_type: 'SELL',
    price_type: 'LO',
    transaction_date: '2027-03-10',
    transaction_time: '10:15:00',
  });
  const content = getCorrespondingStockOrderData(order, t, { partner: 'FNV' });
  // Two rows fewer than the fifteen of an own order.
  expect(rowsOf(content)).toHaveLength(13);
  expect(content.warningMessage).toBe('');
  expect(content.rowData).toMatchObject({
    ORDER_TYPE: { value: 'sell_label' },
    REWARD_AMOUNT: { value: '0 đ' },
    CREATED_AT: { value: '10/03/2027 10:15' },
  });
});
