/** The colours of the partners' word marks. */
export const rodizoBlue = '#0749AC';
export const rovovGreen = '#008A73';
