import { Medal } from '../drawings/Medal';
import { picture } from '../icons/base/picture';

export const TierDiamondIcon = picture(24, 24, () => <Medal metal="diamond" size={24} />);
