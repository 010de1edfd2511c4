/*
 * Sets a banknote above an arrow to the right. The path draws the shaft to x 33, steps back to
 * (28, 28) and draws the head through the tip.
 */
import { Path } from 'react-native-svg';
import { Banknote } from '../drawings/Banknote';
import { palette } from '../drawings/palette';
import { disc } from './base/disc';

export const MoneyTransfer = disc(() => (
  <>
    <Banknote x={7} y={6} size={26} />
    <Path
      d="M15 33h18m-5-5 5 5-5 5"
      stroke={palette.blue}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
