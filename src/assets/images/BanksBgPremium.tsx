import { Coin } from '../drawings/Coin';
import { backdrop } from '../icons/base/backdrop';

export const BanksBgPremium = backdrop(342, 201, 'diamond', () => (
  <>
    <Coin x={30} y={30} size={30} />
    <Coin x={280} y={26} size={24} />
    <Coin x={50} y={140} size={22} />
    <Coin x={270} y={136} size={32} />
  </>
));
