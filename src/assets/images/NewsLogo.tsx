import { Rect } from 'react-native-svg';
import { News } from '../drawings/News';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const NewsLogo = picture(96, 48, () => (
  <>
    <Rect width={96} height={48} rx={12} fill={palette.mist} />
    <News x={28} y={4} size={40} />
  </>
));
