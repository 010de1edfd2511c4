/*
 * Stacks the mark above the word, both centred on x 48 (20 + 28 for the mark).
 */
import { Mark } from '../drawings/Mark';
import { Word } from '../drawings/Word';
import { picture } from './base/picture';

export const MaveloLogoWithText = picture(96, 88, () => (
  <>
    <Mark x={20} size={56} />
    <Word text="mavelo" x={48} y={66} size={15} centered />
  </>
));
