import { Rect } from 'react-native-svg';
import { Mark } from '../drawings/Mark';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const SquareMaveloLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill={palette.blue} />
    <Mark x={9} y={8} size={30} letter={palette.white} coin={palette.sun} />
  </>
));
