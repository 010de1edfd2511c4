/*
 * Marks a chart with a check badge, drawn second so that it lies over the corner.
 */
import { Badge } from '../drawings/Badge';
import { Chart } from '../drawings/Chart';
import { scene } from './base/scene';

export const STOpenAccountSucceedIcon = scene(() => (
  <>
    <Chart x={38} y={40} size={76} />
    <Badge sign="check" x={94} y={84} size={42} />
  </>
));
