import { useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { getIndexFromPositionX } from '@/core/utils/chart';
import { useLatest } from '@/core/utils/useLatest';
import { useCursorGesture } from './useCursorGesture';
import type { ReadPoint } from './useReadPoint';

interface Cursor extends ReadPoint {
  width: number;
  /** The `x` of every point. */
  arrX: readonly number[];
  /** Called once at the start of each gesture. */
  onStart?: () => void;
}

/** The cursor follows the finger on the UI thread; the point is looked up on the event thread, where the series is. */
export const useCursorPosition = ({ width, arrX, point, isActive, onStart }: Cursor) => {
  const cursorX = useSharedValue(0);
  const latest = useLatest({ arrX, width, onStart });
  const findPoint = (x: number) => getIndexFromPositionX(latest.current.arrX, x, latest.current.width, point);
  const start = () => latest.current.onStart?.();

  const moveTo = (x: number) => {
    'worklet';
    cursorX.set(Math.min(Math.max(x, 0), width));
    scheduleOnRN(findPoint, cursorX.get());
  };
  const gesture = useCursorGesture({
    onStart: (x) => {
      'worklet';
      isActive.set(true);
      scheduleOnRN(start);
      moveTo(x);
    },
    onMove: moveTo,
    onEnd: () => {
      'worklet';
      isActive.set(false);
    },
  });
  return { gesture, cursorX };
};
