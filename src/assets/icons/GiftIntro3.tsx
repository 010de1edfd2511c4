import { Heart } from '../drawings/Heart';
import { Person } from '../drawings/Person';
import { scene } from './base/scene';

export const GiftIntro3 = scene(
  <>
    <Person x={28} y={42} size={66} />
    <Person x={76} y={42} size={66} clothes="rose" />
    <Heart x={66} y={24} size={30} />
  </>,
);
