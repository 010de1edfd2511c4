/*
 * The coin touches the top edge and is drawn last, over the back of the piggy bank.
 */
import { Coin } from '../drawings/Coin';
import { Piggy } from '../drawings/Piggy';
import { picture } from './base/picture';

export const SavingFloatingLogo = picture(40, 40, () => (
  <>
    <Piggy x={2} y={6} size={34} skin="rose" />
    <Coin x={12} y={0} size={13} />
  </>
));
