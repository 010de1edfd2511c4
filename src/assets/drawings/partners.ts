import { look, palette } from './palette';

/** The colours of the partners' word marks. */
export const rodizoBlue = '#0749AC';
export const rovovGreen = '#008A73';

/** A mark that stands on the screen's own ground: the partner's colour can't be read on near-black. */
export const markColour = (own: string) => (look.isGold ? palette.text : own);
