import type { Translated } from '@/core/texts';
import { address } from './en/address';
import { bank } from './en/bank';
import { contact } from './en/contact';
import { feedback } from './en/feedback';
import { menu } from './en/menu';
import { profile } from './en/profile';
import { withdrawConditions } from './en/withdrawConditions';
import type vi from './vi';

export default {
  ...menu,
  ...profile,
  ...feedback,
  ...address,
  ...contact,
  ...bank,
  ...withdrawConditions,
} satisfies Translated<typeof vi>;
