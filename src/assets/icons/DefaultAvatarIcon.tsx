/*
 * An avatar in two palette colours, read while drawing so they follow the look.
 */
import { Avatar } from '../drawings/Avatar';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const DefaultAvatarIcon = picture(48, 48, () => <Avatar ground={palette.mist} figure={palette.sky} />);
