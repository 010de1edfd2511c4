/*
 * Wraps the gift in red paper and lays a coin over its lower right corner.
 */
import { Coin } from '../drawings/Coin';
import { Gift } from '../drawings/Gift';
import { scene } from './base/scene';

export const RedGiftBox = scene(() => (
  <>
    <Gift x={34} y={32} size={92} paper="red" />
    <Coin x={108} y={92} size={30} />
  </>
));
