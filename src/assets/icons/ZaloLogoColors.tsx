/*
 * Writes a white name on a blue rounded tile that fills the canvas, centred on x 24, half its
 * width.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const ZaloLogoColors = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={14} fill="#0068FF" />
    <Word text="Zalo" x={24} y={18} size={12} centered color={palette.white} />
  </>
));
