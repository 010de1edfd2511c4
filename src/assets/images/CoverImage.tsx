import { Person } from '../drawings/Person';
import { Piggy } from '../drawings/Piggy';
import { backdrop } from '../icons/base/backdrop';

export const CoverImage = backdrop(
  390,
  260,
  'sky',
  <>
    <Person x={88} y={96} size={90} clothes="sun" />
    <Person x={212} y={96} size={90} clothes="rose" />
    <Person x={140} y={80} size={110} />
    <Piggy x={150} y={182} size={90} />
  </>,
);
