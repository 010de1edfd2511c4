import { contracts } from './vi/contracts';
import { deposit } from './vi/deposit';
import { home } from './vi/home';
import { opening } from './vi/opening';
import { withdrawal } from './vi/withdrawal';

export default { ...home, ...opening, ...deposit, ...contracts, ...withdrawal } as const;
