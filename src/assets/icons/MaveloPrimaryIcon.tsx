/*
 * Same layout as MaveloLogo, but the coin takes the palette's blue.
 */
import { Mark } from '../drawings/Mark';
import { palette } from '../drawings/palette';
import { picture } from './base/picture';

export const MaveloPrimaryIcon = picture(48, 48, () => <Mark size={48} coin={palette.blue} />);
