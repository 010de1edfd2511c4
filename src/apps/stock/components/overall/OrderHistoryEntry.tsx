import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';
import { themeColors } from '@/core/theme';
import { STText, TouchArea } from '@/libs/ui';

interface OrderHistoryEntryProps {
  title: string;
  id?: string;
  onPress: () => void;
}

/** A way to the customer's orders of a stock. */
export const OrderHistoryEntry = ({ title, id = 'see-order-history', onPress }: OrderHistoryEntryProps) => (
  <TouchArea
    accessibilityLabel={id}
    flexDirection="row"
    alignItems="center"
    gap={12}
    marginTop={16}
    padding={16}
    borderRadius={16}
    backgroundColor={themeColors.surfacePrimary}
    onPress={onPress}
  >
    <ClockCounterClockwiseIcon size={20} color={themeColors.primary100} />
    <STText semiBold flex={1}>
      {title}
    </STText>
    <CaretRightIcon size={16} color={themeColors.text60} />
  </TouchArea>
);
