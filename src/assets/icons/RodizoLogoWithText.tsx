/*
 * Sets a blue tile with a white letter before the name, which starts ten units after the tile. The
 * name stands on the bare background and takes its colour from markColour.
 */
import { Rect } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { markColour, rodizoBlue } from '../drawings/partners';
import { picture } from './base/picture';

export const RodizoLogoWithText = picture(144, 40, () => (
  <>
    <Rect width={40} height={40} rx={10} fill={rodizoBlue} />
    <Word text="R" x={20} y={10.5} size={19} centered color={palette.white} />
    <Word text="Rodizo" x={50} y={11} size={18} color={markColour(rodizoBlue)} />
  </>
));
