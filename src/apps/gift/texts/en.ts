import type { Translated } from '@/core/texts';
import { composing } from './en/composing';
import { following } from './en/following';
import { receiving } from './en/receiving';
import type vi from './vi';

export default {
  ...composing,
  ...following,
  ...receiving,
  common: { ...following.common, ...receiving.common },
} satisfies Translated<typeof vi>;
