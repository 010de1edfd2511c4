/*
 * The disc itself is filled with the partner blue, so the white letter needs no tile.
 */
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { rodizoBlue } from '../drawings/partners';
import { disc } from './base/disc';

export const RodizoRoundLogo = disc(
  () => <Word text="R" x={24} y={14} size={20} centered color={palette.white} />,
  rodizoBlue,
);
