/*
 * Shows the mark in its default colours on the disc's default tint.
 */
import { Mark } from '../drawings/Mark';
import { disc } from './base/disc';

export const MaveloRoundLogo = disc(() => <Mark x={10} y={9.5} size={28} />);
