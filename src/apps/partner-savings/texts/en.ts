import type { Translated } from '@/core/texts';
import { contracts } from './en/contracts';
import { deposit } from './en/deposit';
import { home } from './en/home';
import { opening } from './en/opening';
import { withdrawal } from './en/withdrawal';
import type vi from './vi';

export default {
  ...home,
  ...opening,
  ...deposit,
  ...contracts,
  ...withdrawal,
} satisfies Translated<typeof vi>;
