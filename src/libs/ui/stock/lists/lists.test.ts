import { colorSet } from '@/core/theme';
import { colorOfLevel, largestVolume } from '../prices/depth';
import { sortStocks } from './sortStocks';

test('stocks are sorted by one field after another; downwards the whole list is turned round', () => {
  const stocks = [
    { code: 'VNM', weight: 10 },
    { code: 'FPT', weight: 30 },
    { code: 'HPG', weight: 10 },
  ];
  const codes = (type: 'asc' | 'desc') =>
    sortStocks(stocks, ['weight', 'code'], type).map(({ code }) => code);
  expect(codes('asc')).toEqual(['HPG', 'VNM', 'FPT']);
  expect(codes('desc')).toEqual(['FPT', 'VNM', 'HPG']);
  expect(stocks[0]!.code).toBe('VNM');
});

test('a price has the colour of its place between the floor and the ceiling', () => {
  const day = { floorValue: 93_000, refValue: 100_000, ceilValue: 107_000 };
  const colors = [93_000, 95_000, 100_000, 101_000, 107_000, 0].map((price) => colorOfLevel(price, day));
  const { blue, destructive30, warning30, positive30, violet } = colorSet;
  expect(colors).toEqual([blue, destructive30, warning30, positive30, violet, violet]);
  expect(largestVolume({ buy: [[1, undefined]], sell: [] })).toBe(0);
});
