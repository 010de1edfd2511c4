import { Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const RoiBackground = picture(250, 250, () => (
  <Path
    d="M3 48V19A16 16 0 0 1 19 3h29M202 3h29a16 16 0 0 1 16 16v29M247 202v29a16 16 0 0 1-16 16h-29M48 247H19a16 16 0 0 1-16-16v-29"
    stroke={palette.white}
    strokeWidth={6}
    strokeLinecap="round"
  />
));
