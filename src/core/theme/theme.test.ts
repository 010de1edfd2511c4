import { changeTheme, colorSet, defaultTheme, premiumTheme, themeColors } from '.';

test('a change of the look is made in the one table, and the way back leads to the same colours', () => {
  const before = { ...themeColors };
  const table = themeColors;

  changeTheme(premiumTheme);
  expect(themeColors).toBe(table);
  expect(themeColors).toMatchObject({ ...premiumTheme, ...colorSet });
  expect(themeColors.primary100).toBe('#FFDFAE');

  changeTheme(defaultTheme);
  // The one key that the default look lacks keeps its value.
  expect(themeColors).toEqual({ ...before, surfaceSecondary: premiumTheme.surfaceSecondary });
});
