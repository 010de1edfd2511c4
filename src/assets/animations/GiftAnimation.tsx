import { Gift } from '../drawings/Gift';
import { Burst } from './Burst';

/** A gift among stars, played once. */
export const GiftAnimation = ({ size = 240 }: { size?: number }) => (
  <Burst size={size}>
    <Gift paper="red" />
  </Burst>
);
