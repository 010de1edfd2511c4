import { Chart } from '../drawings/Chart';
import { Heart } from '../drawings/Heart';
import { scene } from '../icons/base/scene';

export const CommunityOnboardThree = scene(() => (
  <>
    <Chart x={36} y={46} size={72} />
    <Heart x={96} y={32} size={34} />
  </>
));
