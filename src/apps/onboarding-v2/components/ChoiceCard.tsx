import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import type { ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { themeColors } from '@/core/theme';
import { Box, Card, HStack, Text } from '@/libs/ui';

interface ChoiceCardProps {
  picture: ReactNode;
  title: string;
  description: string;
  onPress: () => void;
  /** What it leads to is still being found. */
  isBusy?: boolean;
  testID: string;
}

/** One of the ways to begin: the whole card is pressed. */
export const ChoiceCard = ({ picture, title, description, onPress, isBusy, testID }: ChoiceCardProps) => (
  <Card onPress={onPress} testID={`${testID}.touch_area`}>
    <HStack gap={16}>
      {picture}
      <Box flex={1} gap={4}>
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
        <Text color={themeColors.text60}>{description}</Text>
      </Box>
      {isBusy ? (
        <ActivityIndicator size={16} color={themeColors.primary100} />
      ) : (
        <CaretRightIcon size={16} color={themeColors.text40} />
      )}
    </HStack>
  </Card>
);
