import type { Translated } from '@/core/texts';
import { home } from './en/home';
import { policy } from './en/policy';
import { purchase } from './en/purchase';
import { error_message } from './refusals/en';
import type vi from './vi';

export default {
  insurance: { ...home, ...purchase, ...policy, error_message },
} satisfies Translated<typeof vi>;
