/*
 * The British flag simplified to a disc. Diagonals go before the upright cross, and each white
 * band before its narrower red one, because later strokes cover earlier ones.
 */
import { Circle, Path } from 'react-native-svg';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const FlagENOnboard = picture(24, 24, () => (
  <>
    <Circle cx={12} cy={12} r={12} fill="#1D3F8F" />
    <Path d="M3.7 3.7l16.6 16.6M20.3 3.7 3.7 20.3" stroke={palette.white} strokeWidth={3.6} />
    <Path d="M3.7 3.7l16.6 16.6M20.3 3.7 3.7 20.3" stroke="#D8213B" strokeWidth={1.4} />
    <Path d="M12 .35v23.3M.35 12h23.3" stroke={palette.white} strokeWidth={6} />
    <Path d="M12 .1v23.8M.1 12h23.8" stroke="#D8213B" strokeWidth={3.4} />
  </>
));
