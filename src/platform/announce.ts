import { AccessibilityInfo } from 'react-native';

/** Says something to whoever can't see it appear. */
export type Announce = (text: string) => void;

export const announce: Announce = (text) => AccessibilityInfo.announceForAccessibility(text);
