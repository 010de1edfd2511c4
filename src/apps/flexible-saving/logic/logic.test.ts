import { wealthTexts } from '@/libs/ui/texts/wealth';
import type { PackageGroup, SavingsPackage } from '../api/packages';
import { sourceOf } from '../screens/FSTransactionDetailScreen/facts';
import { texts } from '../texts';
import { hasBalance, hasProfitOrBalance, sortGroups } from './distribution';
import { getAmountType, getTransactionType, profitMonth, rowStatusOf, toDetail } from './movements';
import { getEndDateOfThisMonth, getRemainDateToGetInterest } from './profitDates';
import { judgeWithdrawal } from './withdrawAmount';

const pack = (id: string, fields: Partial<SavingsPackage> = {}): SavingsPackage => ({
  id,
  package_id: id,
  interest_starting_date: null,
  maturity_date: null,
  balance: 1,
  interest_amount: 0,
  net_temp_interest: 0,
  ...fields,
});

const group = (interest_rate: number, pkgs: SavingsPackage[]): PackageGroup => ({
  interest_rate,
  net_interest_rate: interest_rate,
  total_balance: 0,
  percent: 0,
  pkgs,
});

test('packages stand by rate, then by maturity; what holds nothing is left out', () => {
  const dated = [
    pack('june', { maturity_date: '2025-06-30' }),
    pack('open'),
    pack('december', { maturity_date: '2025-12-31' }),
    pack('earning', { balance: 0, net_temp_interest: 5 }),
    pack('empty', { balance: 0 }),
  ];
  const ids = (keep: typeof hasBalance) =>
    sortGroups([group(0.04, []), group(0.05, dated)], keep).map(({ pkgs }) => pkgs?.map(({ id }) => id));
  expect(ids(hasProfitOrBalance)).toEqual([['december', 'june', 'open', 'earning'], []]);
  expect(ids(hasBalance)).toEqual([['december', 'june', 'open'], []]);
});

test.each([
  ['savings', 'deposit', 'positive'],
  ['savings_withdrawal', 'withdraw', 'negative'],
  ['savings_interest', 'settlement', 'positive'],
  ['saving_settlement', 'settlement', 'negative'],
  ['convert_from_mf', 'convert', 'positive'],
  ['saving_withdraw_to_stock', 'convert', 'negative'],
])('%s is a %s, %s', (description, type, sign) => {
  expect([getTransactionType(description), getAmountType(description)]).toEqual([type, sign]);
});

test.each([
  ['APPROVED', 'success', 'success'],
  ['processing', 'new', 'new'],
  ['EXPIRED', 'expired', 'failed'],
  ['CANCELLED', 'cancelled', 'failed'],
  ['confirming', 'processing', 'failed'],
])('%s is %s in a waiting list, and %s by itself', (status, inList, alone) => {
  expect([rowStatusOf({ status }, true), toDetail({ status }).status]).toEqual([inList, alone]);
});

test('a profit belongs to the month of its payment in UTC', () => {
  expect(profitMonth('2024-03-31T20:00:00Z')).toBe(3);
});

describe('the days of profit', () => {
  afterEach(() => jest.useRealTimers());

  test.each([
    ['2025-03-28', 0, '31/03/2025'],
    ['2025-03-10', 18, '31/03/2025'],
    ['2025-01-29', 30, '31/01/2025'],
    ['2025-01-31', 28, '31/01/2025'],
    ['2025-12-31', 28, '31/12/2025'],
    ['2024-02-15', 13, '29/02/2024'],
  ])('on %s it takes %i days', (today, days, end) => {
    jest.useFakeTimers({ now: new Date(`${today}T01:00:00+07:00`) });
    expect([getRemainDateToGetInterest(), getEndDateOfThisMonth()]).toEqual([days, end]);
  });
});

test.each([
  [100_000, 120_000, 'fs_withdraw_input.error_amount_remaining'],
  [70_000, 120_000, ''],
  [120_000, 120_000, ''],
  [120_001, 120_000, 'common.error_max_amount'],
  [49_999, 120_000, 'common.error_min_amount'],
  [50_000, 100_000, ''],
  [0, 30_000, ''],
  [29_999, 30_000, 'Số dư nhỏ chỉ có thể rút hoặc chuyển toàn bộ: 30,000 đ'],
  [30_000, 30_000, ''],
  [0, 0, ''],
])('a withdrawal of %i from %i', (amount, withdrawable, error) => {
  // Only the core's texts are loaded: any other one is its key.
  expect(judgeWithdrawal(amount, withdrawable)).toBe(error);
});

test.each([
  ['deposit', 'savings', 0, 'Chuyển khoản ngân hàng'],
  ['deposit', 'savings', 100, 'Tiền thưởng'],
  ['convert', 'saving_withdraw_to_group_savings', 0, 'Tích luỹ nhóm'],
  ['convert', 'ts_reinvest', 0, 'Tích luỹ kỳ hạn'],
] as const)(
  'the other side of a %s (%s, with a reward of %d) is %s',
  async (type, description, reward, side) => {
    await Promise.all([texts.load(), wealthTexts.load()]);
    const transaction = {
      ids: [],
      amountType: getAmountType(description),
      description,
      status: 'success',
      transactionId: '',
      type,
      amount: 100,
      createAt: '',
      feeAmount: 0,
      grossInterestAmount: 0,
      taxAmount: 0,
    };
    expect(sourceOf(transaction, reward).value).toBe(side);
  },
);
