import { Medal } from '../drawings/Medal';
import { picture } from '../icons/base/picture';

export const TierNormalIcon = picture(24, 24, () => <Medal metal="normal" size={24} />);
