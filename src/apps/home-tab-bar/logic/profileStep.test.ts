import type { User } from '@/core/state';
import { profileProgress, profileStep, Step } from './profileStep';

const verified: User = { kyc: { status: 'approved' } };
const banked: User = { ...verified, bank_info: { bank_support: true, verified: true } };
const signed: User = { ...banked, confirm_contract: true };

test.each<[string, User, keyof typeof Step]>([
  ['nothing', {}, 'kyc'],
  ['an identity under review', { ...signed, kyc: { status: 'pending' } }, 'kyc'],
  ['no bank account', verified, 'bank'],
  ['an unverified account at a supported bank', { ...verified, bank_info: { bank_support: true } }, 'bank'],
  ['an account at another bank', { ...verified, bank_info: { bank_support: false } }, 'contract'],
  ['no email', signed, 'email'],
  ['an unverified email', { ...signed, email: 'a@b.vn' }, 'email'],
  ['everything', { ...signed, email: 'a@b.vn', verified_email: true }, 'finished'],
])('a customer with %s is at the step %s', (_, user, step) => {
  expect(profileStep(user)).toBe(Step[step]);
});

test('the bar is full at the last step', () => {
  expect([Step.kyc, Step.contract, Step.email, Step.finished].map(profileProgress).map(Math.round)).toEqual([
    0, 67, 100, 100,
  ]);
});
