/*
 * The gift drawing alone in a scene, at 84 units.
 */
import { Gift } from '../drawings/Gift';
import { scene } from './base/scene';

export const GiftIntro1 = scene(() => <Gift x={38} y={34} size={84} />);
