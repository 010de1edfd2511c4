import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isWaitShown } from '@/core/utils';

/** In ms: what opens sooner needs no sign. */
const AT_ONCE = 300;

/** Gives the press, which does nothing while what it opens is on its way, and whether that takes long by now. */
export const useWait = (onPress?: (event: GestureResponderEvent) => unknown) => {
  const [isWaiting, setIsWaiting] = useState(false);
  const isUnderWay = useRef(false);
  const press = (event: GestureResponderEvent) => {
    if (isUnderWay.current) return;
    const wait = onPress?.(event);
    if (!isWaitShown(wait)) return;
    isUnderWay.current = true;
    const timer = setTimeout(() => setIsWaiting(true), AT_ONCE);
    const end = () => {
      clearTimeout(timer);
      isUnderWay.current = false;
      setIsWaiting(false);
    };
    wait.then(end, end);
  };
  return [press, isWaiting] as const;
};
