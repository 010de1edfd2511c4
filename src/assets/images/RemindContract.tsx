import { Pen } from '../drawings/Pen';
import { Sheet } from '../drawings/Sheet';
import { disc } from '../icons/base/disc';

export const RemindContract = disc(() => (
  <>
    <Sheet x={8} y={7} size={32} lines={4} />
    <Pen x={23} y={20} size={21} />
  </>
));
