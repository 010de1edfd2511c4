/*
 * Places the piggy bank as SAProductIcon does, with rose skin on a blush disc.
 */
import { Piggy } from '../drawings/Piggy';
import { disc } from './base/disc';

export const PinkPiggyBankIcon = disc(() => <Piggy x={7} y={8} size={33} skin="rose" />, 'blush');
