// Which sections of a screen the customer stops to read.
import { useCallback, useEffect, useRef } from 'react';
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
  const offsetYRef = useRef(0);
  const ticks = useRef(0);
  const sections = useRef<Record<string, SectionLayout>>({});

  const checkInViewPortByCurrentOffset = useCallback(() => {
    if (!latest.current.isActive) return;
    for (const [name, { offsetY, height: itemHeight }] of Object.entries(sections.current))
      if (inViewPort(offsetYRef.current, latest.current.height, offsetY, itemHeight))
        latest.current.report(name);
  }, [latest]);

  useEffect(() => {
    if (!isActive) return undefined;
    const timer = setInterval(() => {
      ticks.current += 1;
      if (ticks.current === PAUSE) checkInViewPortByCurrentOffset();
    }, 1000);
    return () => {
      clearInterval(timer);
      ticks.current = 0;
    };
  }, [isActive, checkInViewPortByCurrentOffset]);

  const handleScrollEvent = useCallback(
    ({
      nativeEvent,
    }: Pick<NativeSyntheticEvent<Pick<NativeScrollEvent, 'contentOffset'>>, 'nativeEvent'>) => {
      offsetYRef.current = nativeEvent.contentOffset.y;
      ticks.current = 0;
    },
    [],
  );

  const handleChangeLayout = useCallback(
    (name: string, layout: SectionLayout) => {
      const { isActive: isRead, height: shown } = latest.current;
      if (isRead && inViewPort(0, shown, layout.offsetY, layout.height)) latest.current.report(name);
      sections.current[name] = layout;
    },
    [latest],
  );

  return {
    offsetYRef,
    handleScrollEvent,
    handleChangeLayout,
    checkInViewPortByCurrentOffset,
  };
};
