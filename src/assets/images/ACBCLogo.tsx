import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const ACBCLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill="#1A56A8" />
    <Word text="ACBC" x={24} y={19.75} size={8.5} centered color={palette.white} />
  </>
));
