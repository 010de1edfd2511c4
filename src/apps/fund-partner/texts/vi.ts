import { error } from './refusals/vi';
import { opening, steps } from './vi/opening';

export default { ...opening, mf_open_dc_account: { ...steps, error } } as const;
