import { wealthTexts } from '@/libs/ui/texts/wealth';
import { texts } from '../texts';
import { judgeAmount, methodFor, suggestionsUpTo } from './depositRules';
import { rateOf, risePerMember, saversAmong } from './tiers';
import { kindOf } from './transactions';

const MILLION = 1_000_000;

beforeAll(() => Promise.all([wealthTexts.load(), texts.load()]));

test.each([
  [500_000, 50 * MILLION, 'Số tiền tối thiểu là 1,000,000 đ'],
  [1_000_000, 20 * MILLION, ''],
  [20 * MILLION, 20 * MILLION, ''],
  [1_050_000, 20 * MILLION, 'Số tiền phải là bội số của 100,000 đ'],
  [20_100_000, 20 * MILLION, 'Bạn có thể nạp thêm tối đa 20,000,000 đ'],
  [50_100_000, 50 * MILLION, 'Số tiền tối đa là 50,000,000 đ'],
  [MILLION, 0, 'Đã đạt mức tối đa 50,000,000 đ'],
])('%i đ, when %i đ are left', (amount, most, expected) => {
  expect(judgeAmount(amount, { least: MILLION, most, limit: 50 * MILLION })).toBe(expected);
});

test.each([
  [20 * MILLION, [2, 5, 10]],
  [7 * MILLION, [2, 5, 7]],
  [5 * MILLION, [2, 5]],
  [1_500_000, [1.5]],
  [0, []],
])('the keypad offers, up to %i đ', (most, millions) => {
  expect(suggestionsUpTo(most)).toEqual(millions.map((amount) => amount * MILLION));
});

test.each([
  ['nothing is left to pay', { due: 0, balance: 0, saved: 0 }, 'reward_only'],
  ['savings pay first', { due: 5, balance: 5, saved: 0 }, 'flexible_savings'],
  ['a press stands', { due: 5, balance: 5, saved: 0, chosen: 'bank_transfer' }, 'bank_transfer'],
  ['until it can’t pay', { due: 6, balance: 5, saved: 0, chosen: 'flexible_savings' }, 'bank_transfer'],
  ['the balance is not known yet', { due: 5, saved: 0 }, 'bank_transfer'],
  ['the most that may come in by bank', { due: MILLION, balance: 0, saved: 499 * MILLION }, undefined],
] as const)('%s', (_, payment, expected) => {
  expect(methodFor(payment)).toBe(expected);
});

test('a group earns by its tier, and as the product does before the first of them', () => {
  const groupTiers = [
    { minThreshold: 10, matureInterestRate: 0.07 },
    { minThreshold: 3, matureInterestRate: 0.06 },
  ];
  const campaign = { groupTiers, product: { matureInterestRate: { interestRate: 0.05 } } };
  expect([1, 3, 9, 10].map((members) => rateOf(campaign, members))).toEqual([0.05, 0.06, 0.06, 0.07]);
  expect(risePerMember(0.05, groupTiers)).toEqual({ highestRate: 0.07, rise: expect.closeTo(0.2) });
  expect(risePerMember(0.05, [])).toEqual({ highestRate: 0.05, rise: 0 });
});

test('a friend who has only joined raises no rate; the customer still can', () => {
  const members = [
    { userId: 'own', balance: 0 },
    { userId: 'a', balance: 5 },
    { userId: 'b', balance: 0 },
  ];
  expect([saversAmong(members, 'own'), saversAmong(members, undefined)]).toEqual([2, 1]);
});

test('only what the server settled by itself is a settlement', () => {
  const settled = { description: 'withdrawal', autoTriggerSource: 'settle_group', triggerType: 'auto' };
  expect(kindOf(settled)).toBe('settlement');
  expect(kindOf({ ...settled, triggerType: 'user' })).toBe('withdrawal');
  expect(kindOf({ description: 'other' })).toBe('deposit');
});
