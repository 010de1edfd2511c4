/*
 * Passes disc a hex tint for a near-black ground under the gold mark.
 */
import { GoldMark } from '../drawings/GoldMark';
import { disc } from './base/disc';

export const MaveloPremiumIcon = disc(() => <GoldMark x={10} y={9.5} size={28} />, '#212121');
