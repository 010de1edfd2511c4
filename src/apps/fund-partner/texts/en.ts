import type { Translated } from '@/core/texts';
import { opening, steps } from './en/opening';
import { trading } from './en/trading';
import { error } from './refusals/en';
import type vi from './vi';

export default { ...opening, ...trading, mf_open_dc_account: { ...steps, error } } satisfies Translated<
  typeof vi
>;
