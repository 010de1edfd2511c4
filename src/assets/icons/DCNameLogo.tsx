/*
 * The letters DC, centred at x 24, with capitals from y 4 to 20.
 */
import { Word } from '../drawings/Word';
import { picture } from './base/picture';

export const DCNameLogo = picture(48, 24, () => <Word text="DC" x={24} y={4} size={16} centered />);
