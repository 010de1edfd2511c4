/*
 * The mark fills the whole canvas and keeps its default colours.
 */
import { Mark } from '../drawings/Mark';
import { picture } from './base/picture';

export const MaveloLogo = picture(48, 48, () => <Mark size={48} />);
