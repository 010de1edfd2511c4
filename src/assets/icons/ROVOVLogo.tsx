/*
 * Writes two white letters on a rounded green tile that fills the canvas. The word is centered, so
 * its x is the tile's middle, 24.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { rovovGreen } from '../drawings/partners';
import { picture } from './base/picture';

export const ROVOVLogo = picture(48, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill={rovovGreen} />
    <Word text="DC" x={24} y={16} size={16} centered color={palette.white} />
  </>
));
