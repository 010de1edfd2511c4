import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { useOpening } from '@/core/hooks';
import { useRodizoRequestOrder } from '@/core/securities';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, STText, TouchArea } from '@/libs/ui';

interface OpenOrdersProps {
  subAccountNo: string;
  count: number;
}

/** Leads to the partner's page of the orders that still wait, where they can be cancelled. */
export const OpenOrders = ({ subAccountNo, count }: OpenOrdersProps) => {
  const { t } = useTranslation();
  const [open] = useOpening(useRodizoRequestOrder().findOrderWebview);
  return (
    <TouchArea
      accessibilityLabel="rodizo-open-order-cta"
      spokenLabel={t('stock.portfolio_order_history_tab.pending_order_label')}
      flexDirection="row"
      alignItems="center"
      gap={12}
      padding={16}
      marginHorizontal={SCREEN_PADDING_HORIZONTAL}
      marginBottom={8}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => open({ subAccountNo, orderType: 'show', variant: 'OPEN_ORDERS' })}
    >
      <ClockIcon size={24} weight="fill" color={themeColors.warning100} />
      <Box flex={1}>
        <STText color={themeColors.text70}>
          {t('stock.portfolio_order_history_tab.pending_order_label')}
        </STText>
        <STText bold>{t('stock.portfolio_order_history_tab.order', { quantity: count })}</STText>
      </Box>
      <CaretRightIcon size={16} color={themeColors.text60} />
    </TouchArea>
  );
};
