/*
 * Layers a phone, a bulb and a piggy bank from back to front. The bulb shares the phone's centre
 * line: 76 + 20 = 44 + 52.
 */
import { Bulb } from '../drawings/Bulb';
import { Phone } from '../drawings/Phone';
import { Piggy } from '../drawings/Piggy';
import { scene } from './base/scene';

export const OnboardingSuggestProduct = scene(() => (
  <>
    <Phone x={44} y={26} size={104} screen="empty" />
    <Bulb x={76} y={48} size={40} />
    <Piggy x={14} y={76} size={52} />
  </>
));
