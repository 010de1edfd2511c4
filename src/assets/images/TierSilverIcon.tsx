import { Medal } from '../drawings/Medal';
import { picture } from '../icons/base/picture';

export const TierSilverIcon = picture(24, 24, () => <Medal metal="silver" size={24} />);
