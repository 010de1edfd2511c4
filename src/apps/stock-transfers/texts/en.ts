import type { Translated } from '@/core/texts';
import { conversion } from './en/conversion';
import { guide } from './en/guide';
import { money } from './en/money';
import type vi from './vi';

export default {
  common: { complete: 'Done', return: 'Back' },
  stock: { ...money, ...conversion, ...guide },
} satisfies Translated<typeof vi>;
