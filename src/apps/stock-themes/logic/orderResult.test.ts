/*
 * Checks how news of single orders is merged into the rows, and how the rows add up to one result.
 */
import { mergeOrders, plannedRows, resultOf } from './orderResult';

const stocks = [
  { id: '1', code: 'VCB', latestPrice: 60_000, weight: 0.6, quantity: 3 },
  { id: '2', code: 'TCB', latestPrice: 30_000, weight: 0.4, quantity: 4 },
];
/**
 * An update as it arrives; it has a matching price only once the order is filled.
 */
const told = (id: string, instrument: string, status: string, quantity: number | null = null) => ({
  id,
  instrument,
  status,
  quantity,
  matching_price: status === 'FULLY_FILLED' ? 61_000 : null,
});

test('orders take their place beside each other, and a filled one never changes again', () => {
  // TCB comes without a quantity, so it shows the 4 planned shares, while VCB takes the 2.9 it was
  // told.
  const first = mergeOrders([], [told('a', 'VCB', 'FULLY_FILLED', 2.9), told('b', 'TCB', 'QUEUED')], stocks);
  expect(first).toEqual([
    { id: 'a', code: 'VCB', quantity: 2.9, weight: 0.6, status: 'FULLY_FILLED', latestPrice: 61_000 },
    { id: 'b', code: 'TCB', quantity: 4, weight: 0.4, status: 'QUEUED', latestPrice: 0 },
  ]);
  // A late QUEUED for the filled order is dropped.
  const second = mergeOrders(first, [told('a', 'VCB', 'QUEUED')], stocks);
  expect(second).toEqual(first);
});

test.each([
  [['FULLY_FILLED', 'QUEUED'], 'PENDING'],
  [['FULLY_FILLED', 'NEW_TO_THE_APP'], 'PENDING'],
  [['FULLY_FILLED', 'REJECTED'], 'SUCCESS'],
  [['EXPIRED', 'REJECTED'], 'FAILED'],
  [['CANCELLED', 'CANCELLED'], 'FAILED'],
  [['FULLY_FILLED', 'CANCELLED'], 'SUCCESS'],
])('orders that are %j together are %s', (statuses, result) => {
  // Statuses go to the rows by index, so each case needs two, one for each stock.
  const rows = plannedRows(stocks).map((row, index) => ({ ...row, status: statuses[index]! }));
  expect(resultOf(rows)).toBe(result);
});
