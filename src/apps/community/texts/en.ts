import type { Translated } from '@/core/texts';
import { notifications } from './en/notifications';
import type vi from './vi';

export default { ...notifications } satisfies Translated<typeof vi>;
