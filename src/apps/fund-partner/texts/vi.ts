import { error } from './refusals/vi';
import { opening, steps } from './vi/opening';
import { trading } from './vi/trading';

export default { ...opening, ...trading, mf_open_dc_account: { ...steps, error } } as const;
