import { getK90ExtraInfo, getProductRate } from '../partner-savings';
import { getProductNameToTracking } from '.';

test.each([
  [{ duration: 180, interest: 0.065 }, 'ts_mavelo_6m_7%'],
  [{ duration: 45, interest: 0.145 }, 'ts_mavelo_2m_14%'],
  [{ duration: 365, interest: 0.05, product_type: 'fs' }, 'fs_mavelo_0m_5%'],
  [{ duration: null }, 'ts_mavelo_0m_0%'],
])('analytics call %j "%s"', (product, name) => {
  expect(getProductNameToTracking(product)).toBe(name);
});

const rates = [
  { type: 'PENALTY', rate: 0.01, duration: 90 },
  { type: 'INTEREST', rate: 0.0625, duration: 7, promotionRate: 0.03125 },
  { type: 'INTEREST', rate: 0.05, duration: 49 },
];

test.each([
  ['KF_SEVEN', rates, 0.01],
  ['KF_90', rates, 0.0625],
  ['KF_90', [rates[0]!], 0],
  ['KF_SEVEN', [], 0],
])('the partner advertises "%s" with its own rate', (code, offered, rate) => {
  expect(getProductRate({ id: 'a', code, rates: offered })).toBe(rate);
});

test('a term product of the partner tells its facts, as far as it has any', () => {
  expect(getK90ExtraInfo({ id: 'a', rates })).toEqual({
    duration: 7,
    interest: 0.0625,
    premature_interest: 0.01,
    promotion_rate: 0.03125,
    rate_without_promotion: 0.03125,
  });
  expect(getK90ExtraInfo({ id: 'a' })).toEqual({
    duration: 0,
    interest: 0,
    premature_interest: 0,
    promotion_rate: 0,
  });
});
