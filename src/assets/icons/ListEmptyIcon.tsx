/*
 * A lens lies over the lower right corner of a sheet, so it is drawn second.
 */
import { Lens } from '../drawings/Lens';
import { Sheet } from '../drawings/Sheet';
import { scene } from './base/scene';

export const ListEmptyIcon = scene(() => (
  <>
    <Sheet x={34} y={30} size={88} />
    <Lens x={80} y={72} size={54} />
  </>
));
