/*
 * Leaves a one-unit margin around a 30-unit Phone on the 32-unit canvas.
 */
import { Phone } from '../drawings/Phone';
import { picture } from './base/picture';

export const PhoneColor = picture(32, 32, () => <Phone x={1} y={1} size={30} />);
