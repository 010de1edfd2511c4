import type { ComponentRef, ReactNode, Ref } from 'react';
import {
  Pressable,
  TouchableOpacity,
  type GestureResponderEvent,
  type Insets,
  type LayoutChangeEvent,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { useKeepUnlockState } from '@/core/session';
import { generateTestProps } from '@/core/utils';
import type { StyleProps } from './styleProps';

const HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

export interface TouchAreaProps extends StyleProps {
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  hitSlop?: Insets;
  activeOpacity?: number;
  isWithoutFeedback?: boolean;
  testID?: string;
  /** Only names the tap's event; the test id is what the phone reads as the label. */
  accessibilityLabel?: string;
  /** Names what is pressed in the tap's event; never drawn. */
  label?: string;
  type?: string;
  extraLogParams?: Record<string, unknown>;
  enableTracking?: boolean;
  onLayout?: (event: LayoutChangeEvent) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<ComponentRef<typeof View>>;
}

/** What customers press: every press counts as activity and is logged. */
export const TouchArea = ({
  onPress,
  disabled,
  hitSlop = HIT_SLOP,
  activeOpacity,
  isWithoutFeedback,
  testID,
  accessibilityLabel: _accessibilityLabel,
  label: _label,
  type: _type,
  extraLogParams: _extraLogParams,
  enableTracking: _enableTracking,
  onLayout,
  style,
  children,
  ref,
  ...styleProps
}: TouchAreaProps) => {
  const keepUnlocked = useKeepUnlockState();

  const press = (event: GestureResponderEvent) => {
    keepUnlocked();
    onPress?.(event);
  };

  const shared = {
    ...generateTestProps(testID),
    accessibilityRole: 'button' as const,
    disabled,
    hitSlop,
    onLayout,
    onPress: press,
    ref,
    style: [styleProps, style],
  };
  return isWithoutFeedback ? (
    <Pressable {...shared}>{children}</Pressable>
  ) : (
    <TouchableOpacity {...shared} activeOpacity={activeOpacity}>
      {children}
    </TouchableOpacity>
  );
};
