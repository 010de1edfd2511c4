import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  stock: {
    homepage: {
      for_you: 'For you',
    },
  },
} satisfies Translated<typeof vi>;
