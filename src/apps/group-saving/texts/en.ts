import type { Translated } from '@/core/texts';
import { groups } from './en/groups';
import { joining } from './en/joining';
import { money } from './en/money';
import type vi from './vi';

export default {
  ...groups,
  ...joining,
  ...money,
  common: { ...groups.common, ...money.common },
} satisfies Translated<typeof vi>;
