import { useImperativeHandle, type ReactNode } from 'react';
import type { ActivityIndicatorProps, StyleProp, TextStyle } from 'react-native';
import { useIsPremium } from '@/core/state';
import { ButtonContent } from './ButtonContent';
import { buttonColors, isGolden, type ButtonVariation } from './buttonColors';
import type { SupportedFontFamily } from './fontFamily';
import { useKeptClear } from './keptClear';
import type { TextProps } from './Text';
import { TouchArea, type TouchAreaProps } from './TouchArea';
import { useWait } from './useWait';

export interface ButtonProps extends Omit<TouchAreaProps, 'children'> {
  variation?: ButtonVariation;
  label?: string;
  /** An icon left of the label. */
  leftLabel?: ReactNode;
  /** The button keeps its look and takes no further press. */
  loading?: boolean;
  /** As high as its label, for cards and rows. */
  isCompact?: boolean;
  borderRadius?: number;
  useFontFamily?: SupportedFontFamily;
  labelProps?: Partial<TextProps>;
  labelStyle?: StyleProp<TextStyle>;
  activityIndicatorProps?: ActivityIndicatorProps;
  testIDScreen?: string;
}

/** The app's one button. `WButton` and `STButton` are its other names. */
export const Button = ({
  variation = 'primary',
  label,
  leftLabel,
  onPress,
  disabled,
  loading: isLoading,
  isCompact = false,
  backgroundColor,
  borderRadius = 32,
  minHeight,
  useFontFamily,
  labelProps,
  labelStyle,
  activityIndicatorProps,
  testIDScreen = '',
  style,
  ref,
  ...others
}: ButtonProps) => {
  const isPremium = useIsPremium();
  const [press, isWaiting] = useWait(onPress);
  const loading = isWaiting || isLoading;
  const area = useKeptClear(!isCompact);
  useImperativeHandle(ref, () => area.current!);
  const colors = buttonColors(variation, isPremium, disabled);
  const golden = isGolden(variation, isPremium) && !backgroundColor;
  const id = `${testIDScreen}.${others.accessibilityLabel ?? ''}`;
  return (
    <TouchArea
      ref={area}
      disabled={disabled}
      testID={`${id}.touch_area`}
      label={loading && !golden ? undefined : label}
      accessibilityRole="button"
      spokenLabel={loading && !golden ? label : undefined}
      isBusy={loading}
      style={style}
      onPress={press}
      alignItems="center"
      justifyContent="center"
      borderRadius={borderRadius}
      borderWidth={colors.border ? 1 : 0}
      borderColor={colors.border}
      minHeight={minHeight || (isCompact ? 34 : 46)}
      paddingHorizontal={isCompact ? 16 : 12}
      paddingVertical={4}
      backgroundColor={backgroundColor ?? colors.background}
      {...others}
    >
      <ButtonContent
        {...{ label, leftLabel, useFontFamily, labelProps, labelStyle, activityIndicatorProps }}
        {...{ loading, disabled, borderRadius, id }}
        isGolden={golden}
        labelColor={colors.label}
        spinnerColor={colors.spinner}
      />
    </TouchArea>
  );
};
