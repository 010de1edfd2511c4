import { error_message } from './refusals/vi';
import { home } from './vi/home';
import { policy } from './vi/policy';
import { purchase } from './vi/purchase';

export default { insurance: { ...home, ...purchase, ...policy, error_message } } as const;
