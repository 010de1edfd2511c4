/*
 * Puts the Shield drawing on a disc that keeps its default tint.
 */
import { Shield } from '../drawings/Shield';
import { disc } from './base/disc';

export const OnboardingV2IS = disc(() => <Shield x={10} y={9} size={29} />);
