import { usePaginatedList } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, FlashList, MFOrderListItem, NavigationBar, usePagedList, type MFOrder } from '@/libs/ui';
import { GET_MF_ACCOUNT_ORDER_HISTORY } from '../../api/accounts';

const ID = 'mf_account_order_history_screen';

const renderOrder = ({ item }: { item: MFOrder }) => <MFOrderListItem order={item} testIDScreen={ID} />;

/**
 * The finished orders of one fund. Whoever has an account at its partner gets `MFDCAccountOrderHistoryScreen`, with both.
 */
export const MFAccountOrderHistoryScreen = () => {
  const { t } = useTranslation();
  const { accountId } = useRouteParams('MFAccountOrderHistoryScreen');
  const { data, ...pages } = usePaginatedList(GET_MF_ACCOUNT_ORDER_HISTORY, {
    parseVariables: (page, limit) => ({ id: accountId, page, limit }),
    parseData: ({ mutual_fund_account }) => mutual_fund_account?.trade_orders,
  });
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('mf_account_order_history.title')} testIDScreen={ID} />
      <FlashList
        {...usePagedList({ pages, what: t('mf_account_order_history.orders'), testIDScreen: ID })}
        data={data?.docs}
        keyExtractor={({ id }) => id ?? ''}
        renderItem={renderOrder}
      />
    </Box>
  );
};
