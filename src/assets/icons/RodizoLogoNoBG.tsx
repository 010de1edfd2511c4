/*
 * Has no tile behind the letter, so markColour supplies its colour in place of white.
 */
import { Word } from '../drawings/Word';
import { markColour, rodizoBlue } from '../drawings/partners';
import { picture } from './base/picture';

export const RodizoLogoNoBG = picture(40, 40, () => (
  <Word text="R" x={20} y={8} size={24} centered color={markColour(rodizoBlue)} />
));
