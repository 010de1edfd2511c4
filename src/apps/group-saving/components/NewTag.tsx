import type { StyleProp, ViewStyle } from 'react-native';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { WTag } from '@/libs/ui';

const BLUE = ['#407BFF', '#00C6FF'] as const;

/** The colours of whoever saves in a group for the first time. */
export const useNewColours = () => (useIsPremium() ? themeColors.premiumLinear : BLUE);

export const NewTag = ({ label, style }: { label: string; style: StyleProp<ViewStyle> }) => (
  <WTag
    label={label}
    linearColors={useNewColours()}
    horizontal
    color={themeColors.iconInButton}
    style={style}
  />
);
