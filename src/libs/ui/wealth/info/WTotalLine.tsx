import { themeColors } from '@/core/theme';
import { Text } from '../../atoms/Text';
import { HStack } from '../../molecules/HStack';

export interface WTotalLineProps {
  label: string;
  /** As it is shown. */
  amount: string;
  testID?: string;
}

/** What it comes to, over the button that confirms it. */
export const WTotalLine = ({ label, amount, testID }: WTotalLineProps) => (
  <HStack marginBottom={12}>
    <Text>{label}</Text>
    <Text bold size={20} lineHeight={28} color={themeColors.primary100} testID={testID}>
      {amount}
    </Text>
  </HStack>
);
