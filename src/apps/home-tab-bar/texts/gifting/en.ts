import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  gift_create_entry_point: { gifting: 'Gifts', gift_for_your_lover: 'Give savings to someone you love' },
} satisfies Translated<typeof vi>;
