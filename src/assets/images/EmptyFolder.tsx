import { Folder } from '../drawings/Folder';
import { Sparkle } from '../drawings/Sparkle';
import { scene } from '../icons/base/scene';

export const EmptyFolder = scene(() => (
  <>
    <Folder x={34} y={40} size={92} />
    <Sparkle x={68} y={22} size={24} />
  </>
));
