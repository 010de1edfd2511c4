import { challenge } from './vi/challenge';
import { home } from './vi/home';
import { introduction } from './vi/introduction';
import { payment } from './vi/payment';
import { purchase } from './vi/purchase';

export default {
  ...purchase,
  ...introduction,
  ...challenge,
  ...payment,
  ...home,
  common: { ...payment.common, ...home.common },
} as const;
