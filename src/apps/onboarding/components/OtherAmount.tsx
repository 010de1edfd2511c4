import { themeColors } from '@/core/theme';
import { Text, TouchArea } from '@/libs/ui';

interface OtherAmountProps {
  label: string;
  onPress: () => void;
  testIDScreen: string;
}

/** Leads to the keys, below the amounts that are suggested. */
export const OtherAmount = ({ label, onPress, testIDScreen }: OtherAmountProps) => (
  <TouchArea
    testID={`${testIDScreen}.another_amount.touch_area`}
    paddingVertical={16}
    alignItems="center"
    borderRadius={16}
    backgroundColor={themeColors.primary5}
    onPress={onPress}
  >
    <Text semiBold color={themeColors.primary100}>
      {label}
    </Text>
  </TouchArea>
);
