import { useCursorList } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, MFDCOrderListItem, NavigationBar, WCursorList } from '@/libs/ui';
import { readHistory, type PastOrder } from '../../logic/orderHistory';

const ID = 'mf_dc_account_order_history_screen';

const rowOf = (order: PastOrder) => <MFDCOrderListItem order={order} testIDScreen={ID} />;

/** The finished orders of one fund, at the partner and with us. */
export const MFDCAccountOrderHistoryScreen = () => {
  const { t } = useTranslation();
  const { portfolioId, accountId } = useRouteParams('MFDCAccountOrderHistoryScreen');
  const list = useCursorList((after) => readHistory(portfolioId, accountId, after));
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('mf_dc_order.history')} testIDScreen={ID} />
      <WCursorList list={list} renderRow={rowOf} what={t('common.history')} testIDScreen={ID} />
    </Box>
  );
};
