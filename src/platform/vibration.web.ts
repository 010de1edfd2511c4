import type { Vibrate } from './vibration';

export const vibrate: Vibrate = (milliseconds) => void globalThis.navigator?.vibrate?.(milliseconds);
