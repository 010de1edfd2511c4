/** Makes the app's fonts known. A phone's app is built with them inside. */
export type DeclareFonts = () => void;

export const declareFonts: DeclareFonts = () => undefined;
