import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Button, type ButtonProps } from '../atoms/Button';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';

export interface SubmitButtonProps extends ButtonProps {
  separateLine?: boolean;
}

/** A button in a bar at the bottom of the screen. */
export const SubmitButton = ({ testIDScreen = '', separateLine = true, ...others }: SubmitButtonProps) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <Box
      testID={`${testIDScreen}.submit_button_container.box`}
      paddingTop={10}
      paddingBottom={bottom + 10}
      paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
      backgroundColor={themeColors.background700}
      borderTopWidth={separateLine ? 1 : 0}
      borderColor={themeColors.breakLine}
    >
      <Button testIDScreen={testIDScreen} {...others} />
    </Box>
  );
};
