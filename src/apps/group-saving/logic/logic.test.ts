/*
 * Checks the amount rules, tier arithmetic and transaction kinds through plain calls with literal
 * inputs. Most cases sit on or beside a boundary, where a changed comparison would show first. The
 * amount messages are compared as finished Vietnamese text, so a change of wording or number
 * format fails here too.
 */
import { wealthTexts } from '@/libs/ui/texts/wealth';
import { texts } from '../texts';
import { canTransfer, judgeAmount, suggestionsUpTo } from './depositRules';
import { rateOf, risePerMember, saversAmong } from './tiers';
import { kindOf } from './transactions';

const MILLION = 1_000_000;

// The returned promise holds the tests back until both sets of texts are loaded, which the message
// comparisons need.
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

// At 5 million the strict comparison drops the equal suggestion and the maximum is appended, so it
// appears once. At 20 million all three fit and nothing is appended.
test.each([
  [20 * MILLION, [2, 5, 10]],
  [7 * MILLION, [2, 5, 7]],
  [5 * MILLION, [2, 5]],
  [1_500_000, [1.5]],
  [0, []],
])('the keypad offers, up to %i đ', (most, millions) => {
  expect(suggestionsUpTo(most)).toEqual(millions.map((amount) => amount * MILLION));
});

test('no more than 500 million may come in by bank beside what is saved', () => {
  expect(canTransfer({ due: MILLION - 1, saved: 499 * MILLION })).toBe(true);
  expect(canTransfer({ due: MILLION, saved: 499 * MILLION })).toBe(false);
});

// The tiers stand highest first, so the right rates depend on sorting. The rise is 100 * (0.07 -
// 0.05) / 10 = 0.2 points, compared loosely because of floating point.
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
