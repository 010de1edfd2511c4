import { Person } from '../drawings/Person';
import { scene } from './base/scene';

export const EmptyGroupIcon = scene(
  <>
    <Person x={22} y={52} size={54} clothes="sky" />
    <Person x={84} y={52} size={54} clothes="sun" />
    <Person x={44} y={42} size={72} />
  </>,
);
