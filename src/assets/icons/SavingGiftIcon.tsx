/*
 * Leaves a one-unit margin around a 22-unit Gift in its default paper.
 */
import { Gift } from '../drawings/Gift';
import { picture } from './base/picture';

export const SavingGiftIcon = picture(24, 24, () => <Gift x={1} y={1} size={22} />);
