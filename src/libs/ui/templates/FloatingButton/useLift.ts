import { useEffect, useRef } from 'react';
import { useSharedValue, withTiming } from 'react-native-reanimated';
import { useAppSelector } from '@/core/state';
import { followTyping } from '@/platform/keys';
import { followScrolling } from '@/platform/scrolling';
import { followMoves, measureKept, riseAbove, tellMoved } from '../../atoms/keptClear';
import { BUTTON_SIZE } from '../../constants/floatingButton';

export interface Place {
  x: number;
  y: number;
}

/** What has moved stands still by then, in ms. */
const STILL_AFTER = 200;

/** How far a button that rests at `place` has to rise to cover no other one. */
const readRise = async ({ x, y }: Place, highest: number) => {
  const under = (await measureKept()).filter(
    ({ left, right, isOnScreen }) => isOnScreen && left < x + BUTTON_SIZE && right > x,
  );
  const rise = riseAbove(under, { top: y, bottom: y + BUTTON_SIZE });
  return y - rise < highest ? 0 : rise;
};

/**
 * The button rises above other ones, once what it covers stands still. It looks only after something has moved. It stays
 * where it is while the customer types, and in hand until `settle` says where it was left.
 */
export const useLift = (first: Place, highest: number, isShown: boolean) => {
  const lift = useSharedValue(0);
  const screen = useAppSelector((state) => state.navigator.currentScreen);
  /** Without a place while it is in hand. */
  const state = useRef({ place: first as Place | undefined, isTyping: false, seen: 0, lifted: 0 });

  useEffect(
    () =>
      followTyping((isTyping) => {
        state.current.isTyping = isTyping;
        tellMoved();
      }),
    [],
  );
  useEffect(() => {
    if (!isShown) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    let isOver = false;
    const lookSoon = () => {
      clearTimeout(timer);
      if (!isOver) timer = setTimeout(() => void look(), STILL_AFTER);
    };
    const look = async () => {
      const { place, isTyping } = state.current;
      if (!place || isTyping) return;
      const rise = await readRise(place, highest);
      const now = state.current;
      if (isOver || place !== now.place) return;
      const isStill = rise === now.seen;
      now.seen = rise;
      if (!isStill) return lookSoon();
      if (rise === now.lifted) return;
      now.lifted = rise;
      lift.set(withTiming(rise));
    };
    lookSoon();
    const stops = [followMoves(lookSoon), followScrolling(lookSoon)];
    return () => {
      isOver = true;
      clearTimeout(timer);
      stops.forEach((stop) => stop());
    };
  }, [lift, highest, isShown, screen]);

  const take = () => {
    state.current.place = undefined;
  };
  const settle = (place: Place) => {
    Object.assign(state.current, { place, seen: 0, lifted: 0 });
    tellMoved();
  };
  return { lift, take, settle };
};
