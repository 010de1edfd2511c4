import { Badge } from '../drawings/Badge';
import { Burst } from './Burst';

/** A tick among stars, played once: something went well. */
export const SuccessAnimation = ({ size = 160 }: { size?: number }) => (
  <Burst size={size}>
    <Badge sign="check" />
  </Burst>
);
