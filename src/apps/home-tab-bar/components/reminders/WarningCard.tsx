import { WarningIcon } from 'phosphor-react-native/src/icons/Warning';
import { themeColors } from '@/core/theme';
import { Box, Center, HStack, Text, WButton, type BoxProps } from '@/libs/ui';

interface WarningCardProps extends BoxProps {
  title: string;
  description: string;
  cta: string;
  onPress: () => void;
  isBusy?: boolean;
  testIDButton: string;
}

/** Something that the customer must put right, and the way there. */
export const WarningCard = ({
  title,
  description,
  cta,
  onPress,
  isBusy,
  testIDButton,
  ...layout
}: WarningCardProps) => (
  <Box borderRadius={16} overflow="hidden" backgroundColor={themeColors.background700} {...layout}>
    <Box padding={16} backgroundColor={themeColors.warningBoxBackgroundColor}>
      <HStack gap={12} alignItems="flex-start">
        <Center width={40} height={40} borderRadius={20} backgroundColor={themeColors.cardBackground}>
          <WarningIcon size={22} weight="fill" color={themeColors.warning100} />
        </Center>
        <Box flex={1} gap={4}>
          <Text bold size={16} lineHeight={24}>
            {title}
          </Text>
          <Text size={13} lineHeight={20} color={themeColors.text60}>
            {description}
          </Text>
        </Box>
      </HStack>
      <WButton
        alignSelf="flex-end"
        marginTop={12}
        label={cta}
        loading={isBusy}
        onPress={isBusy ? undefined : onPress}
        testID={testIDButton}
      />
    </Box>
  </Box>
);
