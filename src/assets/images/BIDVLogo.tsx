import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const BIDVLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill="#006B68" />
    <Word text="BIDV" x={24} y={18} size={12} centered color={palette.white} />
  </>
));
