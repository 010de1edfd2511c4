import { Bank } from '../drawings/Bank';
import { Coin } from '../drawings/Coin';
import { Phone } from '../drawings/Phone';
import { backdrop } from '../icons/base/backdrop';

export const BankTransferThumbnail = backdrop(270, 360, 'sky', () => (
  <>
    <Phone x={30} y={36} size={168} />
    <Bank x={132} y={206} size={112} />
    <Coin x={196} y={92} size={40} />
  </>
));
