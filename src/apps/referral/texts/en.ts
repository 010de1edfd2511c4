import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  referral: { title: 'Invite friends' },
  onboarding_referral: {
    title: 'Did somebody invite you?',
    description: 'Enter their referral code, and you both get a reward when you start saving.',
    submit_option_1: 'Enter a code',
    submit_option_2: 'Skip',
  },
} satisfies Translated<typeof vi>;
