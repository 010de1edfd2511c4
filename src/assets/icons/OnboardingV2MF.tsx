/*
 * Puts the Pie drawing on a disc that keeps its default tint.
 */
import { Pie } from '../drawings/Pie';
import { disc } from './base/disc';

export const OnboardingV2MF = disc(() => <Pie x={10} y={9} size={28} />);
