import { home } from './vi/home';
import { introduction } from './vi/introduction';
import { payment } from './vi/payment';
import { purchase } from './vi/purchase';

export default {
  ...purchase,
  ...introduction,
  ...payment,
  ...home,
  common: { ...payment.common, ...home.common },
} as const;
