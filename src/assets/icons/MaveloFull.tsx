/*
 * The mark fills the full height, and the word starts seven units after it (39 - 32).
 */
import { Mark } from '../drawings/Mark';
import { Word } from '../drawings/Word';
import { picture } from './base/picture';

export const MaveloFull = picture(141, 32, () => (
  <>
    <Mark size={32} />
    <Word text="mavelo" x={39} y={8} size={18} />
  </>
));
