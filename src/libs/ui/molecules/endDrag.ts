/** To be called when a drag ends. On a phone nothing is left to do: the drag has taken the touch from the buttons. */
export const endDrag = (): void => undefined;
