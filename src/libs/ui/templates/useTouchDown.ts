import { useRef } from 'react';

/** What the system reports as a press comes this soon after the finger has left, in ms. */
const PRESS_FOLLOWS = 500;

/**
 * Acts when the finger comes down. Whoever types with two thumbs puts the next key down before letting go of the last
 * one, and then the system reports no press for either. Presses without a finger (mouse, screen reader) act too.
 */
export const useTouchDown = (act: () => void) => {
  const leftAt = useRef(-Infinity);
  const leave = () => {
    leftAt.current = Date.now();
  };
  return {
    touches: {
      onTouchStart: () => {
        leftAt.current = Infinity;
        act();
      },
      onTouchEnd: leave,
      onTouchCancel: leave,
    },
    onPress: () => {
      if (Date.now() - leftAt.current > PRESS_FOLLOWS) act();
    },
  };
};
