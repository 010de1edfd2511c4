import { useEffect, useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';

/**
 * Marks the view whose gesture keeps a touch to itself while it is active. A browser would scroll the page with it,
 * and a pager around the view would turn.
 */
export const useHeldTouch = (isActive: SharedValue<boolean>) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  useEffect(() => {
    const element = view.current as unknown as HTMLElement;
    const hold = (move: Event) => {
      if (!isActive.get()) return;
      move.stopPropagation();
      if (move.cancelable) move.preventDefault();
    };
    element.addEventListener('touchmove', hold, { passive: false });
    element.addEventListener('mousemove', hold);
    return () => {
      element.removeEventListener('touchmove', hold);
      element.removeEventListener('mousemove', hold);
    };
  }, [isActive]);
  return view;
};
