import { ArrowUpIcon } from 'phosphor-react-native/src/icons/ArrowUp';
import { PlusIcon } from 'phosphor-react-native/src/icons/Plus';
import type { ReactNode } from 'react';
import { inUnits } from '@/core/funds';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { colorSet, themeColors } from '@/core/theme';
import { formatDate, formatNumber, inDong } from '@/core/utils';
import {
  Box,
  HStack,
  MFAccountExistedPopup,
  MFOrderListItem,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  WLink,
  WListState,
  type MFOrder,
} from '@/libs/ui';
import { HeaderBox } from './HeaderBox';
import { SideButton } from './SideButton';
import { useAccount, type AccountDetail } from './useAccount';

const ID = 'mf_account_detail_screen';

interface HeaderProps {
  account: AccountDetail;
  buy: () => void;
  sell: () => void;
}

const Header = ({ account, buy, sell }: HeaderProps) => {
  const { t } = useTranslation();
  const { total_profit, asset } = account;
  const profitColor = (total_profit ?? 0) < 0 ? colorSet.destructive30Hard : undefined;
  return (
    <Box padding={16} borderRadius={16} gap={12} backgroundColor={colorSet.opulentBlue100}>
      <Text textAlign="center" color={themeColors.white}>
        {asset?.name}
      </Text>
      <HStack gap={8}>
        <SideButton
          icon={ArrowUpIcon}
          text={t('mf_account_detail.sell')}
          disabled={!account.total_units}
          onPress={sell}
        />
        <HeaderBox
          flex={1}
          label={t('mf_account_detail.current_value')}
          value={inDong(account.current_value)}
        />
        <SideButton icon={PlusIcon} text={t('mf_account_detail.buy')} onPress={buy} />
      </HStack>
      <Box flexDirection="row" gap={8}>
        <HeaderBox
          flex={1}
          label={t('mf_account_detail.profit')}
          value={inDong(total_profit, 'always')}
          valueColor={profitColor}
        />
        <HeaderBox flex={1} label={t('mf_account_detail.units')} value={inUnits(account.total_units)} />
      </Box>
    </Box>
  );
};

const Orders = ({ title, orders, link }: { title: string; orders: readonly MFOrder[]; link?: ReactNode }) =>
  orders.length ? (
    <Box gap={12}>
      <HStack>
        <Text bold size={16} lineHeight={24}>
          {title}
        </Text>
        {link}
      </HStack>
      {orders.map((order) => (
        <MFOrderListItem key={order.id} order={order} testIDScreen={ID} />
      ))}
    </Box>
  ) : null;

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
              <Header account={account} buy={buy} sell={sell} />
              <Text size={12} lineHeight={18} textAlign="center" color={themeColors.text60}>
                {t('mf_account_detail.price', {
                  price: formatNumber(unit_price, { showCurrency: true, decimalCount: 2 }),
                  date: formatDate(date),
                })}
              </Text>
            </Box>
            <Orders title={t('mf_account_detail.waiting')} orders={account.orders_waiting?.docs ?? []} />
            <Orders
              title={t('mf_account_detail.history')}
              orders={history?.docs ?? []}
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
            onRetry={read.retry}
            testIDScreen={ID}
          />
        )}
      </ScrollView>
      <MFAccountExistedPopup {...existingPopup} />
    </Box>
  );
};
