import { push } from '@/core/navigation';
import type { Order } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, STFRSOrderMSItem, STHeaderSection, STText } from '@/libs/ui';

const open = ({ id }: Order) => {
  if (id) push('STOrderDetail', { orderId: id });
};

interface STFRSOrderMSPendingTransProps {
  pendingTrans: readonly Order[];
  /** Shows all orders, those that are over, too. */
  onShowAll: () => void;
}

/** The orders that wait for the market. */
export const STFRSOrderMSPendingTrans = ({ pendingTrans, onShowAll }: STFRSOrderMSPendingTransProps) => {
  const { t } = useTranslation();
  return (
    <Box gap={12}>
      <STHeaderSection
        title={t('stock.portfolio_asset_tab.pending_transactions_label')}
        visibleRightComponent
        onPress={onShowAll}
      />
      {pendingTrans.length ? (
        <Box>
          {pendingTrans.map((order) => (
            <STFRSOrderMSItem key={order.id} item={order} onPress={open} />
          ))}
        </Box>
      ) : (
        <STText size={12} lineHeight={18} color={themeColors.text60}>
          {t('stock.portfolio_asset_tab.empty_pending_transactions_label')}
        </STText>
      )}
    </Box>
  );
};
