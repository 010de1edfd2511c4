export const BUTTON_SIZE = 56;
/** Between the button and what lies around it. */
export const MARGIN = 24;
/** The height that tab bars take at the bottom of a screen. */
export const TAB_BAR = 56;
/** A press beside the button is meant for what stands there. */
export const UPRIGHT_SLOP = { top: 20, bottom: 20 };
