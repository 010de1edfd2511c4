import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { rovovGreen } from '../drawings/partners';
import { picture } from '../icons/base/picture';

export const DCLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill={rovovGreen} />
    <Word text="DC" x={24} y={15} size={18} centered color={palette.white} />
  </>
));
