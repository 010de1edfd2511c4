import type { Translated } from '@/core/texts';
import { challenge } from './en/challenge';
import { home } from './en/home';
import { introduction } from './en/introduction';
import { payment } from './en/payment';
import { purchase } from './en/purchase';
import type vi from './vi';

export default {
  ...purchase,
  ...introduction,
  ...challenge,
  ...payment,
  ...home,
  common: { ...payment.common, ...home.common },
} satisfies Translated<typeof vi>;
