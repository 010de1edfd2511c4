import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button, type ButtonProps } from '../atoms/Button';
import { useKeptClear } from '../atoms/keptClear';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';

export interface SubmitButtonProps extends ButtonProps {
  /** Stands above the button. */
  header?: ReactNode;
  separateLine?: boolean;
  safeBottom?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The bar at the bottom of a screen with its one button. Forms call it `WSubmitButton`, and draw no line above it. */
export const SubmitButton = ({
  testIDScreen = '',
  header,
  separateLine = true,
  safeBottom = true,
  contentContainerStyle,
  ...button
}: SubmitButtonProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      // Mostly the sum that one is about to confirm.
      ref={useKeptClear(!!header)}
      testID={`${testIDScreen}.submit_button_container.box`}
      paddingVertical={12}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      marginBottom={safeBottom ? bottom : 0}
      backgroundColor={themeColors.background700}
      borderTopWidth={separateLine ? 1 : 0}
      borderTopColor={themeColors.breakLine}
      style={contentContainerStyle}
    >
      {header}
      <Button testIDScreen={testIDScreen} {...button} />
    </Box>
  );
};
