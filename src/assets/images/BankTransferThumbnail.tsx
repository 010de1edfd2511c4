import { Bank } from '../drawings/Bank';
import { Coin } from '../drawings/Coin';
import { Phone } from '../drawings/Phone';
import { backdrop } from '../icons/base/backdrop';

export const BankTransferThumbnail = backdrop(
  342,
  192,
  'sky',
  <>
    <Phone x={72} y={24} size={144} />
    <Bank x={188} y={56} size={84} />
    <Coin x={164} y={40} size={28} />
  </>,
);
