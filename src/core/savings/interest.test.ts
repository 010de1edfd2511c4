import { calculateActualReceiveTermSaving } from '.';

test.each([
  [
    { amount: 10_000_000, interestRate: 0.06, feeRate: 0, holdingDays: 180 },
    {
      interest: 295_890,
      tax: 14_795,
      netInterest: 281_095,
      actualReceive: 10_281_095,
      compoundInterest: 285_061,
    },
  ],
  [
    { amount: 10_000_000, interestRate: 0.065, feeRate: 0.005, holdingDays: 365 },
    { interest: 650_000, managementFee: 50_000, tax: 30_000, netInterest: 570_000 },
  ],
  [
    { amount: 1_000_000, interestRate: 0, feeRate: 0.01, holdingDays: 30 },
    { interest: 0, managementFee: 822, tax: -41, netInterest: -781 },
  ],
])('%j earns %j', (term, earned) => {
  expect(calculateActualReceiveTermSaving(term)).toMatchObject(earned);
});
