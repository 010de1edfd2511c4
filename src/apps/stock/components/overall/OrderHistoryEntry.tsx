import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ClockCounterClockwiseIcon } from 'phosphor-react-native/src/icons/ClockCounterClockwise';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { STText, TouchArea } from '@/libs/ui';

/** The way to the customer's orders of a stock. */
export const OrderHistoryEntry = ({ code }: { code: string }) => {
  const { t } = useTranslation();
  return (
    <TouchArea
      accessibilityLabel="see-order-history"
      flexDirection="row"
      alignItems="center"
      gap={12}
      marginTop={16}
      padding={16}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => navigate('STOrderMSHistoryScreen', { code })}
    >
      <ClockCounterClockwiseIcon size={20} color={themeColors.primary100} />
      <STText semiBold flex={1}>
        {t('stock.stock_detail.order_history', { code })}
      </STText>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </TouchArea>
  );
};
