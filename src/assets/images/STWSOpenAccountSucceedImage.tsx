import { Sparkle } from '../drawings/Sparkle';
import { backdrop } from '../icons/base/backdrop';

export const STWSOpenAccountSucceedImage = backdrop(390, 844, 'blue', () => (
  <>
    <Sparkle x={60} y={120} size={30} />
    <Sparkle x={300} y={90} size={44} />
    <Sparkle x={250} y={190} size={18} />
  </>
));
