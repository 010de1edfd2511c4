/*
 * Draws an amber box beside the name. The path first closes the six-sided outline, then adds three
 * edges that meet at (19, 21) and make it look solid.
 */
import { Path } from 'react-native-svg';
import { Word } from '../drawings/Word';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const UrboxLogo = picture(100, 40, () => (
  <>
    <Path
      d="M8 15.5 19 10l11 5.5v12L19 33 8 27.5v-12Zm0 0L19 21m0 0 11-5.5M19 21v12"
      stroke={palette.amber}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Word text="urbox" x={40} y={13.5} size={13} />
  </>
));
