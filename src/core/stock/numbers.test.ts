import { connectBackend } from '@/testing/backend';
import { changeLanguage } from '../texts';
import {
  convertTextToNumber,
  formatAmount,
  formatPercentChange,
  formatPriceAlert,
  formatStockGrowth,
  formatStockPrice,
  formatStockQuantity,
  generateAutoSuggestion,
  withShareUnit,
} from './numbers';

test('amounts, shares, prices and changes as the stock section shows them', () => {
  expect([0.1 + 0.2, 1234.5678, -1.5, NaN, undefined].map((value) => formatAmount(value))).toEqual([
    '0.3',
    '1,234.568',
    '-1.5',
    '0',
    '--',
  ]);
  expect(formatAmount(-1.5, true)).toBe('-2');
  expect([
    formatStockQuantity(0),
    formatStockQuantity(1234.567, true, 2),
    formatStockQuantity(12, false),
  ]).toEqual(['0.0', '1,234.57', '12']);
  expect(formatStockGrowth({ change: 1500.7, percentChange: 2.34 })).toBe('+1,500 đ (2.3%)');
  expect(formatStockGrowth({ change: -1500.2, percentChange: -2.34 })).toBe('-1,501 đ (2.3%)');
  expect(formatStockGrowth({ change: null, percentChange: null })).toBe('--');
  expect([formatStockPrice(23450), formatStockPrice(null), formatPercentChange(-0.04)]).toEqual([
    '23.45',
    '--',
    '0.0%',
  ]);
});

test('a single share is no "shares" in English', async () => {
  connectBackend();
  await changeLanguage('en');
  expect([1, '1', '1.00', '1,500', 0, '--'].map(withShareUnit)).toEqual([
    '1 share',
    '1 share',
    '1.00 shares',
    '1,500 shares',
    '0 shares',
    '-- shares',
  ]);
  await changeLanguage('vi');
  expect(withShareUnit(1)).toBe('1 cp');
});

test('what is typed as a number', () => {
  expect(convertTextToNumber('1,234')).toBe(1234);
  expect(convertTextToNumber('')).toBeNaN();
  expect(['12,345', '.5', ',', '1.2.3', 'abc'].map((text) => formatPriceAlert(text))).toEqual([
    '12.3',
    '5',
    '0.',
    '1.2',
    '',
  ]);
  expect(formatPriceAlert('12,345', 2)).toBe('12.34');
});

test.each([
  [5, 10_000, 1_000_000, [50_000, 500_000, 1_000_000]],
  [3, 100, 250, [250]],
  [1, undefined, undefined, [10, 100, 1000]],
  [0, 1, 99, []],
])('%d typed between %s and %s offers %j', (value, minimum, maximum, offered) => {
  expect(generateAutoSuggestion(value, minimum, maximum)).toEqual(offered);
});
