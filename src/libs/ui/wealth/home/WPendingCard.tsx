import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import type { ReactNode } from 'react';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { Text } from '../../atoms/Text';
import { Card } from '../../molecules/Card';

export interface WPendingCardProps {
  title: string;
  /** How many there are. */
  children: ReactNode;
  onPress: () => void;
  testID: string;
}

/** Leads to what is not done yet. */
export const WPendingCard = ({ title, children, onPress, testID }: WPendingCardProps) => (
  <Card variant="flat" testID={testID} onPress={onPress}>
    <Box flexDirection="row" alignItems="center">
      <ClockIcon size={24} color={themeColors.yellow100} />
      <Box flex={1} marginHorizontal={12}>
        <Text semiBold>{title}</Text>
        <Text color={themeColors.text70}>{children}</Text>
      </Box>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </Box>
  </Card>
);
