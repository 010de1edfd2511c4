import { Rect } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const STPhoneBackground = picture(240, 300, () => (
  <>
    <Rect x={4} y={4} width={232} height={420} rx={34} fill={palette.ink} />
    <Rect x={14} y={14} width={212} height={400} rx={26} fill={palette.white} />
    <Rect x={84} y={22} width={72} height={16} rx={8} fill={palette.ink} />
  </>
));
