import { colorSet, defaultTheme, premiumTheme, themeColors } from '@/core/theme';

export type ButtonVariation =
  | 'primary'
  | 'secondary'
  | 'secondary-danger'
  | 'secondary-white'
  | 'primary-danger'
  | 'tertiary'
  | 'tertiary-danger';

export interface ButtonColors {
  background: string;
  label: string;
  border?: string;
  /** On a filled ground the usual colour of the spinner would vanish. */
  spinner?: string;
}

/** A customer's look only picks the table: both name the default look's colours, whatever the colour table holds. */
const DEFAULT_COLORS: Record<ButtonVariation, ButtonColors> = {
  primary: { background: defaultTheme.primary100, label: colorSet.white, spinner: colorSet.white },
  secondary: { background: defaultTheme.primary10, label: defaultTheme.primary100 },
  'secondary-danger': { background: colorSet.destructive10, label: colorSet.destructive },
  'secondary-white': { background: colorSet.white, label: colorSet.opulentBlue100 },
  'primary-danger': { background: colorSet.destructive, label: colorSet.white, spinner: colorSet.white },
  tertiary: { background: colorSet.transparent, label: defaultTheme.primary100 },
  'tertiary-danger': { background: colorSet.transparent, label: colorSet.destructive },
};

const PREMIUM_COLORS: Record<ButtonVariation, ButtonColors> = {
  ...DEFAULT_COLORS,
  primary: { background: colorSet.transparent, label: colorSet.mono100 },
  secondary: { background: colorSet.transparent, label: colorSet.golden100, border: colorSet.golden100 },
  'secondary-danger': { background: colorSet.destructive10, label: premiumTheme.destructiveText },
  'secondary-white': { background: colorSet.transparent, label: colorSet.mono100 },
  tertiary: { background: colorSet.transparent, label: colorSet.golden100 },
  'tertiary-danger': { background: colorSet.transparent, label: premiumTheme.destructiveText },
};

/** In the premium look these are filled with gold. */
export const isGolden = (variation: ButtonVariation, isPremium: boolean) =>
  isPremium && (variation === 'primary' || variation === 'secondary-white');

const disabledColors = (variation: ButtonVariation, isPremium: boolean): ButtonColors => {
  if (isGolden(variation, isPremium))
    return { background: themeColors.mono5, label: themeColors.dreamlessSleep100 };
  // Dark letters would vanish on the premium look's dark ground.
  if (isPremium) return { background: themeColors.kinglyCloud10, label: themeColors.quickSiver };
  if (variation === 'secondary-white')
    return { background: themeColors.white, label: themeColors.opulentBlue40 };
  return { background: themeColors.mono5, label: themeColors.mono40 };
};

export const buttonColors = (variation: ButtonVariation, isPremium: boolean, disabled?: boolean) => {
  if (disabled) return disabledColors(variation, isPremium);
  return (isPremium ? PREMIUM_COLORS : DEFAULT_COLORS)[variation];
};
