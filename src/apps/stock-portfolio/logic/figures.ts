import { formatDong } from '@/core/stock';
import { themeColors } from '@/core/theme';

/** Stands for a figure that is not known. */
const UNKNOWN = '----';

type Figure = number | null | undefined;

/** Whole dong, cut down. */
export const asDong = (amount: Figure) =>
  typeof amount !== 'number' || Number.isNaN(amount) ? UNKNOWN : formatDong(amount);

/** A gain is green, a loss red, and what is hidden tells neither. */
export const growthColor = (growth: Figure, isHidden = false) => {
  if (isHidden || typeof growth !== 'number') return themeColors.text60;
  return growth < 0 ? themeColors.destructiveText : themeColors.positive100;
};
