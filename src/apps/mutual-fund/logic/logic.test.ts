import { arranged, NO_FILTER, nextSort, optionsOf, type Sort } from './catalogue';
import { groupedUnits, partOf, unitsAfter } from '@/core/funds';
import { estimateOf } from './proceeds';

test.each([
  [['.', '5'], '5'],
  [['0', '0'], '0'],
  [['0', '7'], '7'],
  [['0', '.', '0', '7'], '0.07'],
  [['1', '.', '2', '5', '9'], '1.25'],
  [['1', '.', '.', '5', 'del', 'del'], '1'],
])('the keys %j give the units "%s"', (keys, units) => {
  expect(keys.reduce(unitsAfter, '')).toBe(units);
});

test.each([
  ['1234567.25', '1,234,567.25'],
  ['1234.', '1,234.'],
  ['999', '999'],
  ['', ''],
])('%s reads "%s"', (typed, shown) => expect(groupedUnits(typed)).toBe(shown));

test.each([
  [12.5, 50, '6.25'],
  [40, 100, '40.00'],
  [10.125, 100, '10.12'],
  [46.56, 100, '46.56'],
  [0.29, 100, '0.29'],
  [0.01, 25, '0.00'],
  [10.03, 25, '2.51'],
  [10.12999999, 100, '10.12'],
])('of %d units %d percent are %s', (held, percent, part) => expect(partOf(held, percent)).toBe(part));

test('a sale is estimated with the fee of each part, those units first that were held longest', () => {
  const fees = [
    { unit: 100, fee_rate: 0 },
    { unit: 50, fee_rate: 0.015 },
  ];
  expect(estimateOf(120, 10_000, fees)).toEqual({
    value: 1_200_000,
    fee: 3_000,
    tax: 1_200,
    received: 1_195_800,
  });
  expect(estimateOf(120, null, fees)).toBeUndefined();
  // The last units take along what is too little to be sold alone.
  expect(estimateOf(46.56, 21_480, [{ unit: 46.55493482 + 0.01, fee_rate: 0 }])?.value).toBe(1_000_215);
});

const fund = (code: string, kind: string, growth?: number, issuer = 'a') => ({
  code,
  class: kind,
  issuer: { id: issuer },
  growth_rates_by_months: growth === undefined ? [] : Array.from({ length: 12 }, () => ({ value: growth })),
});
const FUNDS = [
  fund('A', 'safe', 0.06),
  fund('B', 'etf'),
  fund('C', 'high_growth', -0.1, 'b'),
  fund('D', 'safe', 0.06),
  fund('E', 'new_kind', 0.2),
];

test.each<[Sort, string]>([
  ['growth-desc', 'EADBC'],
  ['growth-asc', 'CBADE'],
  ['class-desc', 'EBCAD'],
  ['class-asc', 'ADCBE'],
])('%s gives %s', (sort, order) => {
  expect(
    arranged(FUNDS, sort, NO_FILTER)
      .map(({ code }) => code)
      .join(''),
  ).toBe(order);
});

test('filters narrow each other; each button of the sort turns its own order', () => {
  const found = arranged(FUNDS, 'growth-desc', { issuers: ['a'], classes: ['safe', 'high_growth'] });
  expect(found.map(({ code }) => code)).toEqual(['A', 'D']);
  expect(nextSort('growth', 'growth-desc')).toBe('growth-asc');
  expect(nextSort('growth', 'growth-asc')).toBe('growth-desc');
  expect(nextSort('growth', 'class-asc')).toBe('growth-asc');
  expect(optionsOf(FUNDS).classes).toEqual(['new_kind', 'etf', 'high_growth', 'safe']);
});
