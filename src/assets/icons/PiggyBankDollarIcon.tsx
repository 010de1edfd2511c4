/*
 * Centres the coin above the piggy bank: 58 + 18 and 30 + 46 both give 76.
 */
import { Coin } from '../drawings/Coin';
import { Piggy } from '../drawings/Piggy';
import { scene } from './base/scene';

export const PiggyBankDollarIcon = scene(() => (
  <>
    <Piggy x={30} y={42} size={92} />
    <Coin x={58} y={18} size={36} />
  </>
));
