import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from '../icons/base/picture';

export const ZaloPayLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill="#0055FF" />
    <Word text="ZLP" x={24} y={17} size={14} centered color={palette.white} />
  </>
));
