import type { Translated } from '@/core/texts';
import { discovery } from './en/discovery';
import type vi from './vi';

export default {
  stock: {
    ...discovery,
    homepage: {
      for_you: 'For you',
    },
  },
} satisfies Translated<typeof vi>;
