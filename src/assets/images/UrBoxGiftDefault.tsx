import { Gift } from '../drawings/Gift';
import { backdrop } from '../icons/base/backdrop';

export const UrBoxGiftDefault = backdrop(342, 171, 'sun', () => <Gift x={126} y={40} size={92} />);
