/*
 * Sets a chart above the arrow of MoneyTransfer, which sits two units lower here, at y 35; a
 * change to one arrow does not reach the other.
 */
import { Path } from 'react-native-svg';
import { Chart } from '../drawings/Chart';
import { palette } from '../drawings/palette';
import { disc } from './base/disc';

export const StockTransfer = disc(() => (
  <>
    <Chart x={9} y={5} size={22} />
    <Path
      d="M15 35h18m-5-5 5 5-5 5"
      stroke={palette.blue}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </>
));
