import { inUnitPrice } from '@/core/funds';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam } from '@/core/utils';
import {
  Box,
  MFAccountExistedPopup,
  MFHoldingHeader,
  MFHoldingPlaceholder,
  MFOrderListItem,
  MFOrderSection,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WLink,
  WListState,
  type MFOrder,
} from '@/libs/ui';
import { useAccount } from './useAccount';

const ID = 'mf_account_detail_screen';

const renderOrder = (order: MFOrder) => <MFOrderListItem key={order.id} order={order} testIDScreen={ID} />;

/** What the customer holds of one fund, and the orders for it. */
export const MFAccountDetailScreen = () => {
  const { t } = useTranslation();
  const { account, read, buy, sell, existingPopup } = useAccount();
  const { unit_price, date } = account?.asset?.latest_unit_price ?? {};
  const history = account?.orders_history;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={account?.asset?.code ?? t('common.mutual_fund')} testIDScreen={ID} />
      <ScrollView
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, paddingBottom: 40, gap: 24 }}
        refreshControl={<RefreshControl refreshing={read.refreshing} onRefresh={read.refresh} />}
      >
        {account ? (
          <>
            <Box gap={8}>
              <MFHoldingHeader
                name={account.asset?.name}
                value={account.current_value}
                profit={account.total_profit}
                units={account.total_units}
                canSell={!!account.total_units}
                buy={buy}
                sell={sell}
              />
              <Text size={12} lineHeight={18} textAlign="center" color={themeColors.text60}>
                {t('mf_account_detail.price', {
                  price: inUnitPrice(unit_price),
                  date: formatDayInVietnam(date) || '--',
                })}
              </Text>
            </Box>
            <MFOrderSection
              title={t('mf_account_detail.waiting')}
              orders={account.orders_waiting?.docs ?? []}
              renderOrder={renderOrder}
            />
            <MFOrderSection
              title={t('mf_account_detail.history')}
              orders={history?.docs ?? []}
              renderOrder={renderOrder}
              link={
                (history?.total ?? 0) > (history?.docs?.length ?? 0) ? (
                  <WLink
                    label={t('common.see_all')}
                    testID={`${ID}.history.touch_area`}
                    onPress={() => navigate('MFAccountOrderHistoryScreen', { accountId: account.id ?? '' })}
                  />
                ) : null
              }
            />
          </>
        ) : (
          <WListState
            state={read.state}
            what={t('mf_account_detail.account')}
            placeholder={<MFHoldingPlaceholder />}
            onRetry={read.retry}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
      <MFAccountExistedPopup {...existingPopup} />
    </Box>
  );
};
