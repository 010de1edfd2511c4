import type { TooltipAnchor } from './TooltipContext';

const GAP = 10;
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
  const bubbleSide = isOnRight ? { right: screenWidth - x - 2 * width } : { left: x - width };
  return {
    bubble: {
      top: y + height + GAP,
      ...(isLong ? { left: margin / 2, width: screenWidth - margin } : bubbleSide),
    },
    arrow: {
      top: y + height,
      ...(isOnRight ? { right: screenWidth - x - width / 2 - ARROW_SIZE / 2 } : { left: x + toMiddle }),
    },
  };
};
