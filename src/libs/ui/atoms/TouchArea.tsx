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
import { store } from '@/core/state';
import { useLogUserTap } from '@/core/tracking';
import { generateTestProps } from '@/core/utils';
import { getTouchLabel } from './getTouchLabel';
import type { StyleProps } from './styleProps';

const HIT_SLOP = { top: 10, bottom: 10, left: 10, right: 10 };

export interface TouchAreaProps extends StyleProps {
  onPress?: (event: GestureResponderEvent) => unknown;
  disabled?: boolean;
  hitSlop?: Insets;
  activeOpacity?: number;
  isWithoutFeedback?: boolean;
  /** "none" for an area that holds other pressables. */
  accessibilityRole?: 'button' | 'none';
  testID?: string;
  /** Only names the tap's event. */
  accessibilityLabel?: string;
  /** What a screen reader calls an area without a text. */
  spokenLabel?: string;
  /** Names what is pressed in the tap's event; never drawn. */
  label?: string;
  type?: string;
  extraLogParams?: Record<string, unknown>;
  enableTracking?: boolean;
  /** Whether a press puts off the lock. */
  keepsUnlocked?: boolean;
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
  accessibilityRole = 'button',
  testID,
  accessibilityLabel,
  spokenLabel,
  label,
  type = 'button',
  extraLogParams,
  enableTracking = true,
  keepsUnlocked = true,
  onLayout,
  style,
  children,
  ref,
  ...styleProps
}: TouchAreaProps) => {
  const keepUnlocked = useKeepUnlockState();
  const logUserTap = useLogUserTap();

  const press = (event: GestureResponderEvent) => {
    if (keepsUnlocked) keepUnlocked();
    onPress?.(event);
    if (!enableTracking) return;
    logUserTap({
      screen_name: store.getState().navigator.currentScreen,
      label: label || getTouchLabel(children) || 'NO LABEL',
      type,
      button_id: testID || accessibilityLabel || label || '',
      extraParams: extraLogParams,
    });
  };

  const shared = {
    ...generateTestProps(testID, spokenLabel),
    accessibilityRole,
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
