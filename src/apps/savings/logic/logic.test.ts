import { savingGuides } from '../components/home/guides';
import { flexibleRow, termRow } from '../screens/SavingsPendingTransactionScreen/rows';
import vi from '../texts/vi';
import { mergeTable } from '@/core/texts/tables';
import { convertInterestRateString, convertTermString } from './formatting';
import { savingTotals } from './savingTotals';

beforeAll(() => mergeTable('vi', vi, false));

const portfolio = {
  savings_balance: 1_000,
  savings_temp_interest: 10,
  term_savings_balance: 20_000,
  term_savings_interest: null,
  group_savings_balance: 300_000,
  group_savings_interest: 3_000,
};

test.each([
  ['with groups', portfolio, true, { balance: 321_000, interest: 3_010 }],
  ['without groups', portfolio, false, { balance: 21_000, interest: 10 }],
  ['before any amount has arrived', { stock_total_balance: 5 }, true, {}],
  ['of nobody', null, true, {}],
])('the totals %s', (_, amounts, hasGroups, totals) => {
  expect(savingTotals(amounts, hasGroups)).toEqual(totals);
});

test.each([
  [29, false, '29 ngày'],
  [29, true, '29N'],
  [30, false, '1 tháng'],
  [365, true, '12T'],
  [undefined, false, '--'],
])('a term of %s days (short: %s) is "%s"', (days, isShort, text) => {
  expect(convertTermString(days, isShort)).toBe(text);
});

test('a yearly rate has two decimals', () => {
  expect([0.065, undefined].map(convertInterestRateString)).toEqual(['6.50%/năm', '--']);
});

test('the configured guides that are switched on stand in their order; without a configuration our own', () => {
  const guide = (code: string, order: number, active = true) => ({
    code,
    title: code,
    link: '',
    order,
    active,
  });
  const configured = [guide('c', 3), guide('a', 1), guide('off', 0, false), guide('b', 2)];
  expect(savingGuides(configured).map(({ code }) => code)).toEqual(['a', 'b', 'c']);
  expect(savingGuides([])).toEqual([]);
  expect(savingGuides()).toHaveLength(6);
});

test('an unpaid order becomes a row that leads to its payment', () => {
  const flexible = {
    id: 'order',
    amount: 5,
    reward_amount: 1,
    created_at: null,
    confirmed_payment: null,
    investment_package: { id: 'package', offer: { interest_rate: 0.05, net_interest_rate: 0.04 } },
  };
  expect(flexibleRow(flexible, 'Linh hoạt')).toMatchObject({ id: 'package', name: 'Linh hoạt', rate: 0.04 });
  expect(flexibleRow({ ...flexible, investment_package: null }, '')).toMatchObject({ id: '', rate: null });
  const account = {
    pid: 'account',
    product: { pid: 'product', name: '6 tháng', matureInterestRate: { interestRate: 0.06, duration: 180 } },
  };
  const term = { pid: 'order', amount: 7, rewardAmount: null, createdAt: null, confirmed_payment: false };
  expect(termRow({ ...term, account })).toEqual({
    id: 'order',
    amount: 7,
    rewardAmount: 0,
    accountPid: 'account',
    productPid: 'product',
    name: '6 tháng',
    rate: 0.06,
    duration: 180,
  });
});
