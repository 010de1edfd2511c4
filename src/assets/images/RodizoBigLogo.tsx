import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const RodizoBigLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill="#0749AC" />
    <Word text="R" x={24} y={12.5} size={23} centered color={palette.white} />
  </>
));
