import type { Translated } from '@/core/texts';
import { payment } from './en/payment';
import type vi from './vi';

export default { ...payment } satisfies Translated<typeof vi>;
