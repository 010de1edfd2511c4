/*
 * Writes three white letters on a blue rounded tile that fills the canvas, centred on x 20, half
 * its width.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const ZLPIcon = picture(40, 24, () => (
  <>
    <Rect width={40} height={24} rx={7} fill={palette.blue} />
    <Word text="ZLP" x={20} y={7.5} size={9} centered color={palette.white} />
  </>
));
