/** Asks for an update of the app; nothing but its owner closes it. */
export const ForceUpdateTemplate = (_props: { visible: boolean }) => null;
