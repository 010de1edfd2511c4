import { Circle, Path, Rect } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const PlaceHolderImage = picture(80, 80, () => (
  <>
    <Rect width={80} height={80} rx={8} fill={palette.mist} />
    <Circle cx={27} cy={28} r={7} fill={palette.sun} />
    <Path d="M10 62l19-20 12 11 13-16 16 25H10Z" fill={palette.sky} />
  </>
));
