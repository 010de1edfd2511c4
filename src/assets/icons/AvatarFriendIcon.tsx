/*
 * A sun-coloured avatar figure on a ground with a fixed hex colour.
 */
import { Avatar } from '../drawings/Avatar';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const AvatarFriendIcon = picture(48, 48, () => <Avatar ground="#FFF1D6" figure={palette.sun} />);
