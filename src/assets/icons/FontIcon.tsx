/*
 * Renders whichever Phosphor glyph it is given, translating the app's weight names into the
 * library's and passing size, colour and test ID through.
 */
import type { Icon, IconWeight } from 'phosphor-react-native';

export type FontIconWeight = 'solid' | 'regular' | 'light';

export interface FontIconProps {
  /** One imported glyph, for instance `XIcon` of `phosphor-react-native/src/icons/X`. */
  icon: Icon;
  weight?: FontIconWeight;
  size?: number;
  color?: string;
  testID?: string;
}

/**
 * `satisfies` makes a missing weight a type error.
 */
const WEIGHTS = { solid: 'fill', regular: 'regular', light: 'light' } satisfies Record<
  FontIconWeight,
  IconWeight
>;

export const FontIcon = ({ icon: Glyph, weight = 'regular', ...props }: FontIconProps) => (
  <Glyph weight={WEIGHTS[weight]} {...props} />
);
