import { Bubble } from '../drawings/Bubble';
import { News } from '../drawings/News';
import { palette } from '../drawings/palette';
import { scene } from '../icons/base/scene';

export const CommunityOnboardOne = scene(() => (
  <>
    <News x={32} y={40} size={88} />
    <Bubble x={92} y={26} size={42} tint={palette.amber} />
  </>
));
