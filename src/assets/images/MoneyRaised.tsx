import { Badge } from '../drawings/Badge';
import { Banknote } from '../drawings/Banknote';
import { Coin } from '../drawings/Coin';
import { scene } from '../icons/base/scene';

export const MoneyRaised = scene(() => (
  <>
    <Banknote x={30} y={52} size={76} />
    <Coin x={92} y={82} size={36} />
    <Badge sign="up" x={88} y={28} size={40} />
  </>
));
