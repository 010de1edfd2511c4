import { Vibration } from 'react-native';

export type Vibrate = (milliseconds: number) => void;

export const vibrate: Vibrate = (milliseconds) => Vibration.vibrate(milliseconds);
