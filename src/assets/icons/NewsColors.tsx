/*
 * Centres a 30-unit drawing on the disc, as 9 + 15 = 24.
 */
import { News } from '../drawings/News';
import { disc } from './base/disc';

export const NewsColors = disc(() => <News x={9} y={9} size={30} />);
