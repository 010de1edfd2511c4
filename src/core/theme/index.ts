import { gild } from '@/assets/drawings/palette';
import { colorSet } from './colorSet';
import { defaultTheme, premiumTheme, type Theme } from './themes';

/**
 * The one colour table. What reads it while drawing follows a change of the look; what a module reads when it
 * loads keeps the default look's colours.
 */
export const themeColors = {
  ...(defaultTheme as Theme),
  ...colorSet,
  changeTheme(theme: Theme) {
    Object.assign(this, theme, colorSet);
    gild(theme === premiumTheme);
  },
};

export const changeTheme = (theme: Theme) => themeColors.changeTheme(theme);

export { colorSet } from './colorSet';
export { defaultTheme, premiumTheme, type Gradient, type Theme } from './themes';
