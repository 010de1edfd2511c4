import { composing } from './vi/composing';
import { following } from './vi/following';
import { receiving } from './vi/receiving';

export default {
  ...composing,
  ...following,
  ...receiving,
  common: { ...following.common, ...receiving.common },
} as const;
