/*
 * Scales the Avatar drawing up to the larger canvas: 48 units times 1.1667 come to about 56.
 */
import { G } from 'react-native-svg';
import { Avatar } from '../drawings/Avatar';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const HomeAvatarIcon = picture(56, 56, () => (
  <G transform="scale(1.1667)">
    <Avatar ground={palette.mist} figure={palette.blue} />
  </G>
));
