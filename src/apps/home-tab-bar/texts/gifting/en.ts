import type { Translated } from '@/core/texts';
import type vi from './vi';

export default {
  gift_create_entry_point: { gifting: 'Gifts', gift_for_your_lover: 'Give savings to somebody dear' },
} satisfies Translated<typeof vi>;
