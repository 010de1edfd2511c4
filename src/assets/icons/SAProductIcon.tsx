/*
 * Shows the piggy bank in its default skin on the default disc.
 */
import { Piggy } from '../drawings/Piggy';
import { disc } from './base/disc';

export const SAProductIcon = disc(() => <Piggy x={7} y={8} size={33} />);
