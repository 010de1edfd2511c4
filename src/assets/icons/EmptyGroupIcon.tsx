/*
 * Three people on one ground; the middle one is larger and drawn last, so it stands in front of
 * the others.
 */
import { OnGround } from '../drawings/Ground';
import { Person } from '../drawings/Person';
import { scene } from './base/scene';

export const EmptyGroupIcon = scene(() => (
  <OnGround>
    <Person x={6} y={62} size={86} who="tam" clothes="green" />
    <Person x={68} y={62} size={86} who="hoa" clothes="sun" />
    <Person x={34} y={52} size={96} who="lan" />
  </OnGround>
));
