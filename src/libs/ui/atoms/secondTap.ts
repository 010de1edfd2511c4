import type { GestureResponderEvent, NativeTouchEvent } from 'react-native';

/** So soon after the first tap, in ms, and so near to it comes the second half of a double tap. */
const SOON = 300;
const NEAR = 24;

/** A browser counts the clicks at one place by itself. */
type Touch = Partial<NativeTouchEvent> & { detail?: number; timeStamp?: number };

let first: { name: string; x: number; y: number } | undefined;
let latest = -Infinity;

const isRepeated = ({ detail, pageX: x, pageY: y, timeStamp = 0, timestamp = timeStamp }: Touch) => {
  const isSoon = timestamp - latest < SOON;
  latest = timestamp;
  if (!isSoon || !first) return false;
  if (detail !== undefined) return detail > 1;
  // What a screen reader presses has no place.
  return !!x && !!y && Math.hypot(x - first.x, y - first.y) < NEAR;
};

/**
 * Whether a double tap has hit two things: the first tap has put the one called `name` under the finger, where nobody has
 * read it yet. It may move money.
 */
export const isStrayTap = (event: Partial<GestureResponderEvent> | undefined, name: string) => {
  const touch: Touch = event?.nativeEvent ?? {};
  if (isRepeated(touch)) return !!first && first.name !== name;
  first = { name, x: touch.pageX ?? 0, y: touch.pageY ?? 0 };
  return false;
};
