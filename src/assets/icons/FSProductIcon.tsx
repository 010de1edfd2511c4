/*
 * A piggy bank with a small coin just above its back.
 */
import { Coin } from '../drawings/Coin';
import { Piggy } from '../drawings/Piggy';
import { disc } from './base/disc';

export const FSProductIcon = disc(() => (
  <>
    <Piggy x={7} y={12} size={32} />
    <Coin x={16} y={5} size={13} />
  </>
));
