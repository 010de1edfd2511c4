import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type DimensionValue,
  type StyleProp,
  type TextStyle,
} from 'react-native';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { LINEAR_GRADIENT_HORIZONTAL } from '../constants/layout';
import { Box } from './Box';
import type { SupportedFontFamily } from './fontFamily';
import { Text, type TextProps } from './Text';

export interface ButtonContentProps {
  label?: string;
  leftLabel?: ReactNode;
  labelColor: string;
  spinnerColor?: string;
  useFontFamily?: SupportedFontFamily;
  labelProps?: Partial<TextProps>;
  labelStyle?: StyleProp<TextStyle>;
  activityIndicatorProps?: ActivityIndicatorProps;
  loading?: boolean;
  disabled?: boolean;
  isGolden: boolean;
  borderRadius: number;
  /** Of the gold ground. */
  paddingHorizontal?: DimensionValue;
  /** What the test ids begin with. */
  id: string;
}

const Label = ({
  label,
  leftLabel,
  labelColor,
  useFontFamily,
  labelProps,
  labelStyle,
  id,
}: ButtonContentProps) => (
  <Box flexDirection="row" alignItems="center" justifyContent="center" paddingHorizontal={12}>
    {leftLabel ? <Box marginRight={label ? 8 : 0}>{leftLabel}</Box> : null}
    <Text
      semiBold
      flexShrink={1}
      textAlign="center"
      color={labelColor}
      useFontFamily={useFontFamily}
      testID={`${id}_content.text`}
      {...labelProps}
      style={labelStyle}
    >
      {label}
    </Text>
  </Box>
);

/** What stands inside a button: its label on gold, or its label or spinner on the button's own ground. */
export const ButtonContent = memo((props: ButtonContentProps) => {
  const {
    loading,
    disabled,
    isGolden,
    borderRadius,
    paddingHorizontal,
    spinnerColor,
    activityIndicatorProps,
    id,
  } = props;
  if (isGolden) {
    return (
      <Box flexGrow={1} opacity={disabled ? 0.6 : 1}>
        <LinearGradient
          {...LINEAR_GRADIENT_HORIZONTAL}
          colors={themeColors.premiumLinear}
          style={{
            flexGrow: 1,
            justifyContent: 'center',
            borderRadius,
            paddingVertical: 4,
            paddingHorizontal,
          }}
        >
          <Label {...props} />
        </LinearGradient>
      </Box>
    );
  }
  return (
    <Box flexGrow={1} justifyContent="center" paddingVertical={4}>
      {loading ? (
        <ActivityIndicator
          color={spinnerColor ?? themeColors.primary100}
          size={14}
          {...activityIndicatorProps}
          {...generateTestProps(`${id}_loading.activity_indicator`)}
        />
      ) : (
        <Label {...props} />
      )}
    </Box>
  );
});
