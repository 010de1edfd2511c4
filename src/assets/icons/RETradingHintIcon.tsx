/*
 * The coin is drawn after the towers and overlaps their lower right corner.
 */
import { Coin } from '../drawings/Coin';
import { Towers } from '../drawings/Towers';
import { scene } from './base/scene';

export const RETradingHintIcon = scene(() => (
  <>
    <Towers x={34} y={34} size={88} />
    <Coin x={100} y={80} size={40} />
  </>
));
