/*
 * The pen is drawn after the four-line sheet and lies across its lower right part.
 */
import { Pen } from '../drawings/Pen';
import { Sheet } from '../drawings/Sheet';
import { scene } from './base/scene';

export const SignContract = scene(() => (
  <>
    <Sheet x={34} y={28} size={100} lines={4} />
    <Pen x={84} y={64} size={56} />
  </>
));
