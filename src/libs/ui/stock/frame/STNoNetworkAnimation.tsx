import { NoNetworkAnimation } from '@/assets/animations/NoNetworkAnimation';
import { SCREEN_WIDTH } from '../../sizing';

/** A lost connection, as wide as the screen unless it is given a size. */
export const STNoNetworkAnimation = ({ size = SCREEN_WIDTH }: { size?: number }) => (
  <NoNetworkAnimation size={size} />
);
