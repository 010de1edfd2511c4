/*
 * Gives the mark a white letter and a sun-coloured coin against the blue disc.
 */
import { Mark } from '../drawings/Mark';
import { palette } from '../drawings/palette';
import { disc } from './base/disc';

export const MaveloCircle = disc(
  () => <Mark x={10} y={9.5} size={28} letter={palette.white} coin={palette.sun} />,
  'blue',
);
