/*
 * A speech bubble with two units of margin on each side.
 */
import { Bubble } from '../drawings/Bubble';
import { picture } from './base/picture';

export const ChatColor = picture(32, 32, () => <Bubble x={2} y={2} size={28} />);
