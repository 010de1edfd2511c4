import { address } from './vi/address';
import { bank } from './vi/bank';
import { contact } from './vi/contact';
import { menu } from './vi/menu';
import { withdrawConditions } from './vi/withdrawConditions';

export default { ...menu, ...address, ...contact, ...bank, ...withdrawConditions } as const;
