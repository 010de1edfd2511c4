import { generateTestProps } from '@/core/utils';
import { themeColors } from '@/core/theme';
import { Box } from '../atoms/Box';
import { Text } from '../atoms/Text';
import { SCREEN_PADDING_HORIZONTAL } from '../constants/layout';
import { LoadingDots } from '../molecules/LoadingDots';

export interface InfinityLoadingProps {
  content?: string;
  testIDScreen?: string;
}

/** What a screen shows while it waits for something that takes long. */
export const InfinityLoading = ({ content, testIDScreen = '' }: InfinityLoadingProps) => (
  <Box
    flex={1}
    backgroundColor={themeColors.background700}
    paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
    justifyContent="center"
    alignItems="center"
  >
    <LoadingDots {...generateTestProps(`${testIDScreen}.show_loading_animation.lottie_view`)} />
    <Text textAlign="center" color={themeColors.text60} marginTop={13}>
      {content}
    </Text>
  </Box>
);
