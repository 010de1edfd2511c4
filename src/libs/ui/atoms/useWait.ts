import { useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';
import { isWaitShown } from '@/core/utils';

/** In ms: what opens sooner needs no sign. */
const AT_ONCE = 300;

/** Gives the press, and whether what it opens takes long by now. */
export const useWait = (onPress?: (event: GestureResponderEvent) => unknown) => {
  const [isWaiting, setIsWaiting] = useState(false);
  // A second press, which does nothing, doesn't end the sign of the first one.
  const count = useRef(0);
  const press = (event: GestureResponderEvent) => {
    const wait = onPress?.(event);
    if (!isWaitShown(wait)) return;
    count.current++;
    const timer = setTimeout(() => setIsWaiting(true), AT_ONCE);
    const end = () => {
      clearTimeout(timer);
      count.current--;
      if (!count.current) setIsWaiting(false);
    };
    wait.then(end, end);
  };
  return [press, isWaiting] as const;
};
