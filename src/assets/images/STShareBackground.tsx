import { Gift } from '../drawings/Gift';
import { Sparkle } from '../drawings/Sparkle';
import { backdrop } from '../icons/base/backdrop';

export const STShareBackground = backdrop(390, 844, 'blue', () => (
  <>
    <Sparkle x={40} y={90} size={28} />
    <Sparkle x={310} y={60} size={40} />
    <Gift x={150} y={120} size={90} paper="red" />
  </>
));
