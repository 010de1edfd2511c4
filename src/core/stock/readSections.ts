// Which sections of a screen the customer stops to read.
import { useCallback, useEffect, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useLatest } from '../utils/useLatest';

/** Whether so much of an item can be seen, or the item fills so much of what can be seen. */
export const inViewPort = (top: number, height: number, itemTop: number, itemHeight: number, ratio = 0.9) => {
  if (itemHeight === 0) return false;
  if (itemTop >= top && itemTop + itemHeight * ratio <= top + height) return true;
  return itemTop <= top && top + height * ratio <= itemTop + itemHeight;
};

interface SectionLayout {
  /** From the top of what scrolls. */
  offsetY: number;
  height: number;
}

/** Whoever doesn't scroll for so many seconds reads. */
const PAUSE = 2;

/**
 * Reports the sections that are in view whenever the customer pauses. While the screen, or its tab, isn't active,
 * nothing is reported.
 */
export const useCheckSectionInViewPortLogic = (
  height: number,
  isActive: boolean,
  report: (section: string) => void,
) => {
  const latest = useLatest({ height, isActive, report });
  const [state] = useState(() => ({
    offset: { current: 0 },
    sections: new Map<string, SectionLayout>(),
    ticks: 0,
  }));

  const checkInViewPortByCurrentOffset = useCallback(() => {
    if (!latest.current.isActive) return;
    for (const [name, section] of state.sections)
      if (inViewPort(state.offset.current, latest.current.height, section.offsetY, section.height))
        latest.current.report(name);
  }, [latest, state]);

  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => {
      state.ticks += 1;
      if (state.ticks === PAUSE) checkInViewPortByCurrentOffset();
    }, 1000);
    return () => {
      clearInterval(timer);
      state.ticks = 0;
    };
  }, [isActive, state, checkInViewPortByCurrentOffset]);

  const handleScrollEvent = useCallback(
    ({
      nativeEvent,
    }: Pick<NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>, 'nativeEvent'>) => {
      state.offset.current = nativeEvent.contentOffset.y;
      state.ticks = 0;
    },
    [state],
  );

  const handleChangeLayout = useCallback(
    (name: string, layout: SectionLayout) => {
      const { isActive: isRead, height: shown } = latest.current;
      if (isRead && inViewPort(0, shown, layout.offsetY, layout.height)) latest.current.report(name);
      state.sections.set(name, layout);
    },
    [latest, state],
  );

  return {
    offsetYRef: state.offset,
    handleScrollEvent,
    handleChangeLayout,
    checkInViewPortByCurrentOffset,
  };
};
