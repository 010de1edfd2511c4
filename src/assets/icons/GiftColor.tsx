/*
 * The gift drawing with two units of margin on each side.
 */
import { Gift } from '../drawings/Gift';
import { picture } from './base/picture';

export const GiftColor = picture(32, 32, () => <Gift x={2} y={2} size={28} />);
