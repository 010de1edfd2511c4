/*
 * Puts the tile of ROVOVLogo beside a name set on two lines, both starting 12 units after the
 * tile. The tile uses the green directly, while the name gets its colour through markColour.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { markColour, rovovGreen } from '../drawings/partners';
import { picture } from './base/picture';

export const ROVOVLongLogo = picture(154, 48, () => (
  <>
    <Rect width={48} height={48} rx={12} fill={rovovGreen} />
    <Word text="DC" x={24} y={16} size={16} centered color={palette.white} />
    <Word text="Dragon" x={60} y={6} size={12} color={markColour(rovovGreen)} />
    <Word text="Capital" x={60} y={29} size={12} color={markColour(rovovGreen)} />
  </>
));
