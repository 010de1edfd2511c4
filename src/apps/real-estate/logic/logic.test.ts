import { nextDues, currentFee } from './dues';
import { askingPrice, originalPrice, proceedsOf } from './prices';
import { timelineOf } from './timeline';
import type { PackageDetail } from '../api/packages';

const detail = {
  amount: 90_000_000,
  installments: [
    { id: 'b', date: '2025-09-01T03:00:00Z', amount: 12_000_000, total: 30_000_000, pending: false },
    { id: 'a', date: '2025-03-01T03:00:00Z', amount: 0, total: 60_000_000, pending: false },
  ],
  management_fee_schedule: [
    { id: 'f1', date: '2025-03-15T03:00:00Z', amount: 900_000, status: 'approved' },
    { id: 'f2', date: '2026-03-15T03:00:00Z', amount: 900_000, status: 'APPROVED' },
  ],
} as PackageDetail;

test('instalments and fees stand in the order of their days, year by year, each with its part or its year', () => {
  const years = timelineOf(detail, (year) => `(PQL ${year})`);
  expect(years.map(({ year, entries }) => [year, entries.map(({ note, isPaid }) => [note, isPaid])])).toEqual(
    [
      [
        2025,
        [
          ['(66.67%)', true],
          ['(PQL 1)', true],
          ['(33.33%)', false],
        ],
      ],
      [2026, [['(PQL 2)', false]]],
    ],
  );
});

test('what is due next is the earliest unpaid one; the current fee is the last one once all are paid', () => {
  const next = nextDues(detail);
  expect([next.installment?.id, next.fee?.id]).toEqual(['b', 'f2']);
  const words = { paid: 'paid', unpaid: 'unpaid' };
  expect(currentFee(detail.management_fee_schedule, words)).toMatchObject({ index: 1, status: 'unpaid' });
  const [first] = detail.management_fee_schedule!;
  expect(currentFee([first!], words)).toMatchObject({ index: 0, isPaid: true });
  expect(currentFee([], words)).toBeNull();
});

test('a share costs what was paid into it and the profit, unrounded; 97 % of the price are left', () => {
  const price = askingPrice({ paid_amount: 300_000_000, num_of_shares: 3 }, 5_000_000);
  expect([price, askingPrice({ paid_amount: 10, num_of_shares: 3 }, 0)]).toEqual([105_000_000, 10 / 3]);
  expect(proceedsOf(price, 2)).toEqual({ fee: 2_100_000, tax: 4_200_000, net: 203_700_000 });
  expect([originalPrice({ property_price: 1e9, num_of_shares: 100 }), originalPrice(null)]).toEqual([1e7, 0]);
});
