import { NavigationContext } from '@react-navigation/native';
import { createContext, use, useEffect, useRef, type ComponentRef } from 'react';
import type { View } from 'react-native';

/** From the top of the window. */
export interface Span {
  top: number;
  bottom: number;
}

interface Area extends Span {
  left: number;
  right: number;
  /** Not of what floats above the screens itself. */
  isOnScreen: boolean;
}

/** Whether what is drawn here lies over its screen, as a dialog does. */
export const OverScreen = createContext(false);

const kept = new Set<() => Promise<Area | undefined>>();
const followers = new Set<() => void>();

/** Says that something on the screen has come, gone or moved. */
export const tellMoved = () => followers.forEach((tell) => tell());

/** Tells when what is kept clear may lie elsewhere. Answers how to stop. */
export const followMoves = (tell: () => void) => {
  followers.add(tell);
  return () => void followers.delete(tell);
};

/**
 * Messages and floating buttons rise above what holds this reference, as long as its screen is in front and `isKept` says
 * so.
 */
export const useKeptClear = (isKept = true) => {
  const view = useRef<ComponentRef<typeof View>>(null);
  const navigation = use(NavigationContext);
  const isOver = use(OverScreen);
  useEffect(() => {
    if (!isKept) return undefined;
    const measure = () =>
      new Promise<Area | undefined>((resolve) => {
        if (navigation?.isFocused() === false) return resolve(undefined);
        if (!view.current?.measureInWindow) return resolve(undefined);
        return view.current.measureInWindow((left, top, width, height) => {
          const area = {
            left,
            top,
            right: left + width,
            bottom: top + height,
            isOnScreen: !!navigation && !isOver,
          };
          resolve(width && height ? area : undefined);
        });
      });
    kept.add(measure);
    tellMoved();
    return () => {
      kept.delete(measure);
      tellMoved();
    };
  }, [navigation, isOver, isKept]);
  return view;
};

export const measureKept = async () => {
  const spans = await Promise.all([...kept].map((measure) => measure()));
  return spans.filter((span) => span !== undefined);
};

const GAP = 16;

/** How far something must rise so that it covers none of `spans`. It stays inside the window. */
export const riseAbove = (spans: Span[], message: Span) =>
  spans
    .toSorted((one, other) => other.bottom - one.bottom)
    .reduce((rise, { top, bottom }) => {
      const isCovered = top < message.bottom - rise && bottom > message.top - rise;
      const above = message.bottom - top + GAP;
      return isCovered && above < message.top ? above : rise;
    }, 0);
