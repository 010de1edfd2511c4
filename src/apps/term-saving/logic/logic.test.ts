import { t } from '@/core/texts';
import { wealthTexts } from '@/libs/ui/texts/wealth';
import type { RolloverProduct } from '../api/rollover';
import { texts } from '../texts';
import { getTSCompareTableData } from './compareTable';
import { boundsOf, judgeDeposit } from './depositAmount';
import { calculateActualReceiveRolloverTermSaving, calculateEarlyLostMoney } from './interest';
import { convertGroupedDataToSections, createdAtFormat, groupDataByMonth } from '@/core/utils';
import { proposeSettlement, settlementOptions } from './settlement';
import { validateTime } from './useRolloverGift';
import { judgeWithdrawal } from './withdrawAmount';

beforeAll(() => Promise.all([texts.load(), wealthTexts.load()]));

test('an early withdrawal gives up the difference to the whole term', () => {
  const money = { amount: 20_000_000, currentRate: 0.02, matureRate: 0.06, holdingDays: 100, duration: 180 };
  expect(calculateEarlyLostMoney(money)).toMatchObject({
    currentValue: 104_110,
    matureValue: 562_192,
    compareValue: 458_082,
    compareValueString: '458,082 đ',
  });
});

test('a new term earns on what the first one has paid', () => {
  const first = { depositTerm: 180, matureInterestRate: 0.06, feeRate: 0 };
  const profit = (depositAmount: number, rolloverRate: number, rolloverTerm: number) =>
    calculateActualReceiveRolloverTermSaving({ ...first, depositAmount, rolloverRate, rolloverTerm })
      .netInterestRollover;
  expect(profit(10_000_000, 0.06, 180)).toBe(288_998);
  expect(profit(100_000_000, 0.05, 30)).toBe(401_385);
});

test('transactions stand in the months of this phone, the newest first', () => {
  const rows = [
    '2024-03-05 08:00:00+07:00',
    '2023-11-10 23:30:00+07:00',
    '2023-12-15 00:10:00+07:00',
    '2024-03-02 12:00:00+07:00',
  ];
  const sections = convertGroupedDataToSections(
    groupDataByMonth(
      rows.map((createdAt) => ({ createdAt })),
      createdAtFormat,
    ),
  );
  expect(sections.map(({ data }) => data.map(({ createdAt }) => rows.indexOf(createdAt)))).toEqual([
    [0, 3],
    [2],
    [1],
  ]);
});

const product = (pid: string, duration: number, interestRate: number, isRollover = true) =>
  ({
    pid,
    name: pid,
    duration,
    isRollover,
    matureInterestRate: { duration, interestRate },
  }) as RolloverProduct;

test.each([
  ['itself, whatever pays more', [product('own', 90, 0.05), product('b', 180, 0.06)], 'own'],
  [
    'the best one as long',
    [
      product('own', 90, 0.05, false),
      product('a', 90, 0.05),
      product('b', 90, 0.055),
      product('c', 180, 0.06),
    ],
    'b',
  ],
  [
    'the longest of the best',
    [product('own', 90, 0.05, false), product('b', 180, 0.06), product('c', 360, 0.06)],
    'c',
  ],
  ['flexible savings', [product('own', 90, 0.05, false)], 'offer'],
  ['flexible savings', [], 'offer'],
])('a term is followed by %s', (_, products, pid) => {
  const option = proposeSettlement(products, { productPid: 'own', offerId: 'offer', t });
  expect(option.pid).toBe(pid);
  expect(option.settlementType).toBe(pid === 'offer' ? 'flexible_savings' : 'term_savings');
});

test('what follows a special offer is named with its lower rate', () => {
  const products = [product('own', 90, 0.08, false), product('plain', 90, 0.055)];
  expect(proposeSettlement(products, { productPid: 'own', t }).name).toBe('plain - 5.50%/năm');
});

test('only what can follow is offered, and flexible savings always', () => {
  const products = [product('own', 90, 0.05, false), product('b', 180, 0.06)];
  const options = settlementOptions(products, { offer: { id: 'offer', interest_rate: 0.04 }, t });
  expect(options.map(({ pid }) => pid)).toEqual(['b', 'offer']);
});

test('a gift counts for a new term that begins while it is given', () => {
  const gift = { pid: 'a', term: 1, start_date: '2026-03-01', end_date: '2026-03-31', bonus_rate: 0.005 };
  expect(validateTime(gift, '2026-03-31')).toBe(true);
  expect(validateTime(gift, '2026-04-01')).toBe(false);
  expect(validateTime({ ...gift, end_date: 'soon' }, '2026-03-10')).toBe(false);
});

test.each([
  [
    { minDepositAmount: 200_000, maxDepositAmount: 100_000_000, externalRemainingAmount: 5_000_000 },
    5_000_000,
  ],
  [{ minDepositAmount: 200_000, maxDepositAmount: 1_000_000, internalRemainingAmount: 5_000_000 }, 1_000_000],
  [{ minDepositAmount: 200_000, maxDepositAmount: 1_000_000, internalRemainingAmount: 199_999 }, 0],
])('the most that %j takes is %d', (limits, most) => {
  expect(boundsOf(limits).most).toBe(most);
});

test('amounts are judged by what the product and the account allow', () => {
  const sold = { name: 'Tích luỹ 3 tháng', maxDepositAmount: 300_000_000 };
  expect(judgeDeposit(1_000_000, sold)).toMatch(/Tích luỹ 3 tháng.*300,000,000 đ/);
  expect(judgeDeposit(199_999, sold)).toContain('200,000 đ');
  expect(judgeWithdrawal(1_000_000, 1_000_000)).toBe('');
  expect(judgeWithdrawal(1_000_001, 1_000_000)).toBe(t('common.error_max_amount'));
  expect(judgeWithdrawal(49_999, 1_000_000)).toContain('50,000 đ');
  expect(judgeWithdrawal(49_998, 49_999)).toContain('49,999 đ');
  expect(judgeWithdrawal(49_999, 49_999)).toBe('');
  expect(judgeWithdrawal(50_000, 0)).toBe(
    t('ts_withdraw_screen.min_amount_required', { amount: '50,000 đ' }),
  );
});

test('the comparison shows the two lowest rates of an early withdrawal', () => {
  const rates = (...early: number[]) => getTSCompareTableData(t, 0.065, early)[2]?.left;
  expect([rates(0.01, 0.02, 0.03), rates(0.02), rates()]).toEqual(['1.00-2.00%/năm', '2.00%/năm', '']);
});
