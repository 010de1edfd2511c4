import { Badge } from '../drawings/Badge';
import { Pie } from '../drawings/Pie';
import { scene } from '../icons/base/scene';

export const CompletedConversionIcon = scene(() => (
  <>
    <Pie x={38} y={38} size={80} />
    <Badge sign="check" x={92} y={84} size={42} />
  </>
));
