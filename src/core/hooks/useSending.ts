import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef, useState } from 'react';

/** Takes the next step from this screen: at once, or when the customer is back on it; never once it is closed. */
const useNextStep = () => {
  const navigation = use(NavigationContext);
  return (take: () => void) => {
    if (!navigation || navigation.isFocused()) return take();
    const stop = navigation.addListener('focus', () => {
      stop();
      take();
    });
  };
};

/**
 * Sends one thing at a time: a press while one is under way does nothing. `send` may return what comes next, such as
 * `() => navigate(…)`: the customer can have gone elsewhere by then, and is not called away from there.
 */
export const useSending = <Given extends unknown[]>(send: (...given: Given) => Promise<unknown>) => {
  const goOn = useNextStep();
  const [isSending, setIsSending] = useState(false);
  const isUnderWay = useRef(false);

  const start = async (...given: Given) => {
    if (isUnderWay.current) return;
    isUnderWay.current = true;
    setIsSending(true);
    let next: unknown;
    try {
      next = await send(...given);
    } finally {
      isUnderWay.current = false;
      setIsSending(false);
    }
    if (typeof next === 'function') goOn(() => void next());
  };
  return [start, isSending] as const;
};

const WAYS_BACK = ['GO_BACK', 'POP'];

/**
 * Sends an order. Until it is known what became of it the customer can't go back: who did, and tried again, would order
 * twice.
 */
export const usePlacing = <Given extends unknown[]>(place: (...given: Given) => Promise<unknown>) => {
  const navigation = use(NavigationContext);
  const isBusy = useRef(false);
  const [start, isPlacing] = useSending(async (...given: Given) => {
    isBusy.current = true;
    try {
      return await place(...given);
    } finally {
      isBusy.current = false;
    }
  });

  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        if (isBusy.current && WAYS_BACK.includes(event.data.action.type)) event.preventDefault();
      }),
    [navigation],
  );
  useEffect(() => navigation?.setOptions({ gestureEnabled: !isPlacing }), [navigation, isPlacing]);

  return [start, isPlacing] as const;
};
