import { useRef } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MaveloFull } from '@/assets/icons/MaveloFull';
import { MaveloLogoPremium } from '@/assets/icons/MaveloLogoPremium';
import { navigate } from '@/core/navigation';
import { useAppSelector, useIsPremium } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Button,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  TierPointAccountCard,
  UnseenTitle,
  WLink,
  WListState,
  WStartInvestBottomSheet,
  type BottomSheetRef,
} from '@/libs/ui';
import { OrderSection } from '../../components/portfolio/OrderSection';
import { PortfolioBalance } from '../../components/portfolio/PortfolioBalance';
import { ProductLines } from '../../components/portfolio/ProductLines';
import { Welcome } from '../../components/portfolio/Welcome';
import { usePortfolioTab } from './usePortfolioTab';

const ID = 'portfolio_screen';

/** What the customer holds, and the orders that are still to be finished. */
export const PortfolioScreen = () => {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const isPremium = useIsPremium();
  const hidesPartnerSavings = useAppSelector((state) => state.savingKafiPartner.hiddenFeatureFlag);
  const sheet = useRef<BottomSheetRef>(null);
  const { holdsSomething, ...portfolio } = usePortfolioTab();
  const Logo = isPremium ? MaveloLogoPremium : MaveloFull;

  const startInvesting = () => {
    if (isPremium) navigate('TSSavingInputScreen', { quickFlow: true, source: 'saving_home' });
    else sheet.current?.present();
  };

  return (
    <Box flex={1} paddingTop={top} backgroundColor={themeColors.background700}>
      <UnseenTitle>{t('bottom_tab.portfolio')}</UnseenTitle>
      <ScrollView
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1 }}
        refreshControl={
          <RefreshControl refreshing={portfolio.refreshing} onRefresh={portfolio.handleRefreshing} />
        }
        testID={`${ID}.scroll_view`}
      >
        {holdsSomething ? (
          <Box paddingVertical={16} gap={24}>
            <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
              <Logo />
            </Box>
            <PortfolioBalance
              isContractOwed={portfolio.isContractOwed}
              onStart={startInvesting}
              testIDScreen={ID}
            />
            {isPremium ? null : <TierPointAccountCard marginHorizontal={SCREEN_PADDING_HORIZONTAL} />}
            {isPremium ? null : (
              <Button
                variation="secondary"
                label={t('portfolio.more_products')}
                accessibilityLabel="more_products"
                marginHorizontal={SCREEN_PADDING_HORIZONTAL}
                testIDScreen={ID}
                onPress={startInvesting}
              />
            )}
            <ProductLines lines={portfolio.lines} policies={portfolio.policies} testIDScreen={ID} />
            <OrderSection
              title={t('portfolio.pending_confirm')}
              orders={portfolio.confirmedOrders}
              variant="confirm"
              testIDScreen={ID}
            />
            <OrderSection
              title={t('portfolio.pending_payment')}
              orders={portfolio.pendingOrders}
              variant="payment"
              testIDScreen={ID}
            />
            {portfolio.areOrdersUnread ? (
              <WListState
                state="failed"
                what={t('portfolio.orders')}
                onRetry={portfolio.readOrders}
                testIDScreen={ID}
              />
            ) : null}
          </Box>
        ) : (
          <Welcome onStart={startInvesting} testIDScreen={ID} />
        )}
        {portfolio.hasExpiredOrders ? (
          <WLink
            label={t('portfolio.expired')}
            accessibilityLabel="expired_orders"
            alignSelf="center"
            paddingTop={8}
            paddingBottom={24}
            testID={`${ID}.expired_orders.touch_area`}
            onPress={() => navigate('ExpiredOrderListingScreen')}
          />
        ) : null}
      </ScrollView>
      <WStartInvestBottomSheet
        ref={sheet}
        closeSheet={() => sheet.current?.close()}
        isHideKafiProduct={hidesPartnerSavings}
        testIDScreen={ID}
      />
    </Box>
  );
};
