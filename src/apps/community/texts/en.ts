import type { Translated } from '@/core/texts';
import { assistant } from './en/assistant';
import { community } from './en/community';
import { notifications } from './en/notifications';
import type vi from './vi';

export default { ...notifications, ...community, ...assistant } satisfies Translated<typeof vi>;
