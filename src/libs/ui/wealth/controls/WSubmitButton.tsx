import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Button, type ButtonProps } from '../../atoms/Button';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';

export interface WSubmitButtonProps extends ButtonProps {
  header?: ReactNode;
  separateLine?: boolean;
  safeBottom?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** The bar at the bottom of a form with its one button. */
export const WSubmitButton = ({
  header,
  separateLine = false,
  safeBottom = true,
  contentContainerStyle,
  ...button
}: WSubmitButtonProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      backgroundColor={themeColors.background700}
      borderTopWidth={separateLine ? 1 : 0}
      borderTopColor={themeColors.breakLine}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      paddingVertical={12}
      marginBottom={safeBottom ? bottom : 0}
      style={contentContainerStyle}
    >
      {header}
      <Button {...button} />
    </Box>
  );
};
