import { Cloud } from '../drawings/Cloud';
import { Sheet } from '../drawings/Sheet';
import { palette } from '../drawings/palette';
import { scene } from '../icons/base/scene';

export const EmptyDocument = scene(() => (
  <>
    <Sheet x={34} y={30} size={88} />
    <Cloud x={86} y={86} size={44} tint={palette.sky} />
  </>
));
