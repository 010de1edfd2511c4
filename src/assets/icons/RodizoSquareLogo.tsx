/*
 * Draws a white letter on a blue tile that fills the 80-unit canvas; x 40 is the tile's middle, as
 * the word is centered.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { rodizoBlue } from '../drawings/partners';
import { picture } from './base/picture';

export const RodizoSquareLogo = picture(80, 80, () => (
  <>
    <Rect width={80} height={80} rx={16} fill={rodizoBlue} />
    <Word text="R" x={40} y={21} size={38} centered color={palette.white} />
  </>
));
