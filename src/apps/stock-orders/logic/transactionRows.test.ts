import type { Transaction } from '../api/transactions';
import { atTime } from './orderDetail';
import { auctionRows, marketRows } from './transactionRows';

const t = (key: string, values?: object) =>
  `${key.replace(/.*\./, '')}${values ? ` ${Object.values(values).join(' ')}` : ''}`;

const sale: Transaction = {
  id: 'stock-order-1',
  stock_code: 'HPG',
  bidask_type: 'S',
  matching_type: 'ATO',
  status: 'FF',
  origin: 'I',
  quantity: 10,
  executed_quantity: 10,
  price: null,
  matching_price: 25_000,
  commission: 375,
  tax_amount: 250,
  total_amount_placed: 250_000,
  total_pending_amount: null,
  reward_amount: 0,
  created_at: '2027-03-10T09:02:00',
  updated_at: '2027-03-10T09:15:02',
  matching_time: '2027-03-10T09:15:02+07:00',
  cancelable_at: '2027-03-10T09:15:00',
};

/** The exchange's hour, by the clock of the phone. */
const auctionAt = (hour: string) => atTime(`2027-03-10T${hour}:00+07:00`);

type Build = typeof marketRows;
const show = (build: Build, more: Partial<Transaction>) =>
  Object.fromEntries(build('26120018', { ...sale, ...more }, t).map(({ label, value }) => [label, value]));

test('an order for an auction has no price before its end, and the time of its end from then on', () => {
  const waiting = { status: 'QE', executed_quantity: 0, matching_price: null, matching_time: null };
  expect(show(auctionRows, waiting)).toMatchObject({
    martket_price_label: 'ATO',
    tax_label: '--',
    total_amount_label: '--',
    matching_time_atc_ato_label: '--',
    cancelable_time_label: '10/03/2027 09:15',
  });
  expect(show(auctionRows, {})).toMatchObject({
    matching_price_label: '25,000 đ',
    tax_label: '250 đ',
    total_amount_label: '250,000 đ',
    'matching_time_atc_ato_label (ATO)': auctionAt('09:15'),
    cancelable_time_label: '--',
  });
  const closing = { matching_type: 'ATC', matching_time: '2027-03-10T14:46:10+07:00' };
  expect(show(auctionRows, closing)['matching_time_atc_ato_label (ATC)']).toBe(auctionAt('14:45'));
});

test('only sales pay tax, gifts are converted, and what was cancelled has given its reward back', () => {
  expect(show(marketRows, {})).toMatchObject({ tax_label: '250 đ' });
  expect(show(marketRows, { bidask_type: 'B' })).not.toHaveProperty('tax_label');
  expect(show(marketRows, { origin: 'convert_from_gift' })).toMatchObject({
    order_type_label: 'convert_from_gift_label',
    converted_price_label: '25,000 đ',
    total_converted_amount_label: '250,000 đ',
  });
  expect(show(marketRows, { reward_amount: 50_000 }).reward_amount_label).toBe('-50,000 đ');
  expect(show(marketRows, { reward_amount: 50_000, status: 'CA' })).toMatchObject({
    reward_amount_label: '--',
    cancel_time_label: '10/03/2027 09:15',
  });
});
