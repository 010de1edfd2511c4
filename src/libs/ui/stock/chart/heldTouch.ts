import { useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/** Marks the view whose gesture keeps a touch to itself while it is active. On a phone gestures settle that. */
export const useHeldTouch = (_isActive: SharedValue<boolean>) => useRef<ComponentRef<typeof View>>(null);
