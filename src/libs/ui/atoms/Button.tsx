import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { ActivityIndicator, type ActivityIndicatorProps, type StyleProp, type TextStyle } from 'react-native';
import { useIsPremium } from '@/core/state';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { LINEAR_GRADIENT_HORIZONTAL } from '../constants/layout';
import { Box } from './Box';
import { buttonColors, isGolden, type ButtonVariation } from './buttonColors';
import { SupportedFontFamily } from './fontFamily';
import { Text, type TextProps } from './Text';
import { TouchArea, type TouchAreaProps } from './TouchArea';

export interface ButtonProps extends Omit<TouchAreaProps, 'children'> {
  variation?: ButtonVariation;
  label?: string;
  /** An icon left of the label. */
  leftLabel?: ReactNode;
  /** The button keeps its look and takes no further press. */
  loading?: boolean;
  borderRadius?: number;
  useFontFamily?: SupportedFontFamily;
  labelProps?: Partial<TextProps>;
  labelStyle?: StyleProp<TextStyle>;
  activityIndicatorProps?: ActivityIndicatorProps;
  testIDScreen?: string;
}

export const Button = ({
  variation = 'primary',
  label,
  leftLabel,
  onPress,
  disabled,
  loading,
  backgroundColor,
  borderRadius = 32,
  minHeight,
  useFontFamily = SupportedFontFamily.NUNITO,
  labelProps,
  labelStyle,
  activityIndicatorProps,
  testIDScreen = '',
  style,
  ...others
}: ButtonProps) => {
  const isPremium = useIsPremium();
  const colors = buttonColors(variation, isPremium, disabled);
  const id = `${testIDScreen}.${others.accessibilityLabel ?? ''}`;

  const labelRow = (
    <Box flexDirection="row" alignItems="center" justifyContent="center" paddingHorizontal={12}>
      {leftLabel ? <Box marginRight={label ? 8 : 0}>{leftLabel}</Box> : null}
      <Text
        semiBold
        flexShrink={1}
        textAlign="center"
        color={colors.label}
        useFontFamily={useFontFamily}
        testID={`${id}_content.text`}
        {...labelProps}
        style={labelStyle}
      >
        {label}
      </Text>
    </Box>
  );

  return (
    <TouchArea
      disabled={disabled}
      testID={`${id}.touch_area`}
      style={style}
      onPress={loading ? undefined : onPress}
      borderRadius={borderRadius}
      borderWidth={colors.border ? 1 : 0}
      borderColor={colors.border}
      minHeight={minHeight || 46}
      backgroundColor={backgroundColor ?? colors.background}
      {...others}
    >
      {isGolden(variation, isPremium) ? (
        <Box flexGrow={1} opacity={disabled ? 0.6 : 1}>
          <LinearGradient
            {...LINEAR_GRADIENT_HORIZONTAL}
            colors={themeColors.premiumLinear}
            style={{ flexGrow: 1, justifyContent: 'center', borderRadius, paddingVertical: 4 }}
          >
            {labelRow}
          </LinearGradient>
        </Box>
      ) : (
        <Box flexGrow={1} justifyContent="center" paddingVertical={4}>
          {loading ? (
            <ActivityIndicator
              color={colors.spinner ?? themeColors.primary100}
              size={14}
              {...activityIndicatorProps}
              {...generateTestProps(`${id}_loading.activity_indicator`)}
            />
          ) : (
            labelRow
          )}
        </Box>
      )}
    </TouchArea>
  );
};
