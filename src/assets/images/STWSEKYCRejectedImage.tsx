import { Badge } from '../drawings/Badge';
import { IdCard } from '../drawings/IdCard';
import { scene } from '../icons/base/scene';

export const STWSEKYCRejectedImage = scene(() => (
  <>
    <IdCard x={32} y={34} size={96} />
    <Badge sign="cross" x={92} y={82} size={42} />
  </>
));
