import type { Translated } from '@/core/texts';
import alerts from './en/alerts';
import lists from './en/lists';
import type vi from './vi';

export default { stock: { ...alerts, ...lists } } satisfies Translated<typeof vi>;
