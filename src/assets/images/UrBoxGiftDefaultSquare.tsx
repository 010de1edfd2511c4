import { Gift } from '../drawings/Gift';
import { backdrop } from '../icons/base/backdrop';

export const UrBoxGiftDefaultSquare = backdrop(96, 96, 'sun', () => <Gift x={22} y={20} size={54} />);
