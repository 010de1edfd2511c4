import type { TooltipAnchor } from './TooltipContext';

const GAP = 10;
/** What stays free between a bubble and the sides of the screen. */
const SIDE = 8;
/** The arrow's width and height: it fills the gap between icon and bubble. */
export const ARROW_SIZE = 10;

/** Where the bubble and its arrow stand on a screen of that width. */
export const placeTooltip = (
  { x, y, width, height }: TooltipAnchor,
  content: string,
  screenWidth: number,
) => {
  const isOnRight = x > (2 * screenWidth) / 3;
  const isLong = content.length > 20 && x > screenWidth / 3;
  const margin = Math.min(30, x);
  const toMiddle = width / 2 - ARROW_SIZE / 2;
  const side = Math.max(isOnRight ? screenWidth - x - 2 * width : x - width, SIDE);
  return {
    bubble: {
      top: y + height + GAP,
      ...(isLong
        ? { left: margin / 2, width: screenWidth - margin }
        : { [isOnRight ? 'right' : 'left']: side, maxWidth: screenWidth - side - SIDE }),
    },
    arrow: {
      top: y + height,
      ...(isOnRight ? { right: screenWidth - x - width / 2 - ARROW_SIZE / 2 } : { left: x + toMiddle }),
    },
  };
};
