import { createContext } from 'react';
import type { ColorValue } from 'react-native';
import { colorSet, themeColors } from '@/core/theme';

/** Whether something can't be pressed now, and looks like it. */
export const Inactive = createContext(false);

const FAINT = colorSet.mono40;

/** Colours of the table that are too light for words on white or on their own tint, with a darker tone of each. */
const DARKER: Partial<Record<string, string>> = {
  [FAINT]: colorSet.mono70,
  [colorSet.mono60]: colorSet.mono70,
  [colorSet.opulentBlue80]: colorSet.opulentBlue100,
  [colorSet.positive100]: '#007A55',
  [colorSet.positiveSecondary]: '#007A30',
  [colorSet.turquoiseCyan]: '#007560',
  [colorSet.blue]: '#03707F',
  [colorSet.violet]: '#9A2FB6',
  [colorSet.purple100]: '#9C3AB4',
  [colorSet.violetRed]: '#B83A72',
  [colorSet.gray600]: '#51698A',
  [colorSet.warning100]: colorSet.amberBrown,
  [colorSet.warning]: '#B04200',
  [colorSet.destructive]: '#C7082B',
};

const isBlueLook = () => themeColors.text100 === colorSet.mono100;

/** A text's colour as it can be read. On the gold look's dark ground the table's own colours can be. */
export const legible = (color: ColorValue | undefined, isInactive: boolean) => {
  if (typeof color !== 'string' || !isBlueLook()) return color;
  return isInactive && color === FAINT ? color : (DARKER[color] ?? color);
};

/** The same colour as a ground on which white words can be read, in either look. */
export const underWhite = (color: string) => DARKER[color] ?? color;
