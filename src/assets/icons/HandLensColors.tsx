/*
 * Sets the Lens drawing two units in from the canvas edges.
 */
import { Lens } from '../drawings/Lens';
import { picture } from './base/picture';

export const HandLensColors = picture(32, 32, () => <Lens x={2} y={2} size={28} />);
