import { Folder } from '../drawings/Folder';
import { Lens } from '../drawings/Lens';
import { scene } from '../icons/base/scene';

export const SearchFolder = scene(() => (
  <>
    <Folder x={30} y={34} size={88} />
    <Lens x={82} y={76} size={52} />
  </>
));
