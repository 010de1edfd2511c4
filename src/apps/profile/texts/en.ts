import type { Translated } from '@/core/texts';
import { bank } from './en/bank';
import { contact } from './en/contact';
import { menu } from './en/menu';
import { withdrawConditions } from './en/withdrawConditions';
import type vi from './vi';

export default { ...menu, ...contact, ...bank, ...withdrawConditions } satisfies Translated<typeof vi>;
