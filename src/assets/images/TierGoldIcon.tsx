import { Medal } from '../drawings/Medal';
import { picture } from '../icons/base/picture';

export const TierGoldIcon = picture(24, 24, () => <Medal metal="gold" size={24} />);
