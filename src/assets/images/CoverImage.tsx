import { Coin } from '../drawings/Coin';
import { Person } from '../drawings/Person';
import { Piggy } from '../drawings/Piggy';
import { backdrop } from '../icons/base/backdrop';

export const CoverImage = backdrop(390, 260, 'sky', () => (
  <>
    <Person x={60} y={122} size={140} who="tam" clothes="green" />
    <Person x={190} y={122} size={140} who="hoa" clothes="sun" />
    <Person x={113} y={100} size={164} who="lan" />
    <Piggy x={160} y={194} size={70} skin="rose" />
    <Coin x={84} y={62} size={34} />
    <Coin x={282} y={48} size={26} />
  </>
));
