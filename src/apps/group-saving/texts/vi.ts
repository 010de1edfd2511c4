import { groups } from './vi/groups';
import { joining } from './vi/joining';
import { money } from './vi/money';

export default {
  ...groups,
  ...joining,
  ...money,
  common: { ...groups.common, ...money.common },
} as const;
