import { CheckSquareIcon } from 'phosphor-react-native/src/icons/CheckSquare';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box, Text } from '@/libs/ui';

interface GuideItemProps {
  description?: string;
  accessibilityLabel?: string;
  testIDScreen?: string;
}

export const GuideItem = ({ description, accessibilityLabel = '', testIDScreen = '' }: GuideItemProps) => (
  <Box
    {...generateTestProps(`${testIDScreen}.${accessibilityLabel}.box`)}
    flexDirection="row"
    width="100%"
    gap={8}
  >
    <CheckSquareIcon size={20} color={themeColors.primary100} />
    <Text flex={1} color={themeColors.text100} testID={`${testIDScreen}.${accessibilityLabel}.text`}>
      {description}
    </Text>
  </Box>
);
