/*
 * Uses the same mark as PremiumNapasIcon, with dark blue letters and a scaling canvas.
 */
import { NapasMark } from '../drawings/NapasMark';
import { picture } from './base/picture';

export const NapasLogo = picture(66, 23, () => <NapasMark letters="#1B4F8F" />);
