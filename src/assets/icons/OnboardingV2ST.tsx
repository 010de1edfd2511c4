/*
 * Puts the Chart drawing on a disc that keeps its default tint.
 */
import { Chart } from '../drawings/Chart';
import { disc } from './base/disc';

export const OnboardingV2ST = disc(() => <Chart x={10} y={9} size={28} />);
