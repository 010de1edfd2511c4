import { useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { followTyping } from '@/platform/keys';
import { measureKept, riseAbove } from '../../atoms/keptClear';
import { BUTTON_SIZE } from '../../constants/floatingButton';

export interface Place {
  x: number;
  y: number;
}

/** What stands under the button may change at any time. */
const LOOK_EVERY = 500;

/** How far a button that rests at `place` has to rise to cover no other one. */
const readRise = async ({ x, y }: Place, highest: number) => {
  const under = (await measureKept()).filter(
    ({ left, right, isOnScreen }) => isOnScreen && left < x + BUTTON_SIZE && right > x,
  );
  const rise = riseAbove(under, { top: y, bottom: y + BUTTON_SIZE });
  return y - rise < highest ? 0 : rise;
};

/**
 * The button rises above other ones, once what it covers stands still. It stays where it is while the customer types, and
 * in hand until `settle` says where it was left.
 */
export const useLift = (first: Place, highest: number, isShown: boolean) => {
  const lift = useSharedValue(0);
  /** Without a place while it is in hand. */
  const state = useRef({ place: first as Place | undefined, isTyping: false, seen: 0, lifted: 0 });

  useEffect(
    () =>
      followTyping((isTyping) => {
        state.current.isTyping = isTyping;
      }),
    [],
  );
  useEffect(() => {
    if (!isShown) return undefined;
    const look = async () => {
      const { place, isTyping } = state.current;
      if (!place || isTyping) return;
      const rise = await readRise(place, highest);
      const now = state.current;
      if (place !== now.place) return;
      const isStill = rise === now.seen;
      now.seen = rise;
      if (!isStill || rise === now.lifted) return;
      now.lifted = rise;
      lift.set(withTiming(rise));
    };
    const timer = setInterval(() => void look(), LOOK_EVERY);
    return () => clearInterval(timer);
  }, [lift, highest, isShown]);

  const take = () => {
    state.current.place = undefined;
  };
  const settle = (place: Place) => Object.assign(state.current, { place, seen: 0, lifted: 0 });
  return { lift, take, settle };
};
