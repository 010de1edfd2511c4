import { Bank } from '../drawings/Bank';
import { Coin } from '../drawings/Coin';
import { backdrop } from '../icons/base/backdrop';

export const BanksBg = backdrop(342, 201, 'pale', () => (
  <>
    <Bank x={20} y={24} size={44} />
    <Bank x={276} y={30} size={40} />
    <Bank x={36} y={130} size={36} />
    <Bank x={262} y={126} size={48} />
    <Coin x={88} y={18} size={20} />
    <Coin x={232} y={158} size={24} />
  </>
));
