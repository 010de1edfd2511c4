import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useMustRepeatKyc } from '@/core/kyc';
import { useHoldsSavings, useSavingContract, type SavingProductInfo } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  RefreshControl,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WPartnerGroup,
  WRemindContractCard,
  WUpdateKycModal,
} from '@/libs/ui';
import { PromotionList } from '../../components/home/PromotionList';
import { SavingBalance, type SavingBalanceProps } from '../../components/home/SavingBalance';
import { SavingFAQList } from '../../components/home/SavingFAQList';
import { SavingPendingTransactions } from '../../components/home/SavingPendingTransactions';
import { SavingUserGuides } from '../../components/home/SavingUserGuides';
import { TSCard } from '../../components/home/TSCard';
import { useFlexibleGift } from '../../logic/useFlexibleGift';
import { FirstInvestment } from './FirstInvestment';
import { FSCard } from './FSCard';
import { buyPromotion, usePromotions } from './usePromotions';
import { useSavingsHome } from './useSavingsHome';

const ID = 'saving_home_screen';

/** What the customer holds, or has to do to hold it. */
const TopCard = (balance: SavingBalanceProps) => {
  const { showContractBanner } = useSavingContract();
  const holdsSavings = useHoldsSavings();
  if (showContractBanner) return <WRemindContractCard marginTop={8} marginHorizontal={0} marginBottom={16} />;
  if (!holdsSavings) return null;
  return <SavingBalance {...balance} />;
};

const Divider = () => (
  <Box
    height={8}
    marginTop={8}
    marginBottom={16}
    marginHorizontal={-SCREEN_PADDING_HORIZONTAL}
    backgroundColor={themeColors.surfacePrimary}
  />
);

/** The landing screen of the app's own savings. */
export const SavingsHomeScreen = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { scheme, totals, refreshing, handleRefreshing } = useSavingsHome();
  const promotions = usePromotions();
  const gift = useFlexibleGift(scheme);
  const [asksForKyc, setAsksForKyc] = useState(false);
  const needsKyc = useMustRepeatKyc();
  const askForKyc = needsKyc ? () => setAsksForKyc(true) : undefined;

  const pressPromotion = (product: SavingProductInfo) => (askForKyc ? askForKyc() : buyPromotion(product));

  return (
    <Box flex={1} backgroundColor={themeColors.background700} testID={`${ID}.screen_wrapper.box`}>
      <NavigationBar title={t('fs_home.title')} testIDScreen={ID} />
      <ScrollView
        testID={`${ID}.container_wrapper.scroll_view`}
        scrollEventThrottle={16}
        showsVerticalScrollIndicator={false}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={handleRefreshing} />}
        contentContainerStyle={{
          gap: 8,
          paddingTop: 16,
          paddingBottom: 24 + bottom,
          paddingHorizontal: SCREEN_PADDING_HORIZONTAL,
        }}
      >
        <TopCard
          totalSavingBalance={totals.balance}
          interestAmount={totals.interest}
          isLoading={totals.isLoading}
          onOverridePressCard={askForKyc}
        />
        <PromotionList loading={refreshing} onPressProduct={pressPromotion} {...promotions} />
        <FirstInvestment hasReferral={scheme.canShowScheme} onPressProduct={pressPromotion} />
        <SavingPendingTransactions isRefreshing={refreshing} testIDScreen={ID} />
        <Box>
          <FSCard gift={gift} onOverridePressCard={askForKyc} />
          <Divider />
          <TSCard />
          <Divider />
        </Box>
        <Box gap={32}>
          <SavingUserGuides testIDScreen={ID} />
          <WPartnerGroup testIDScreen={ID} />
          <SavingFAQList testIDScreen={ID} />
        </Box>
      </ScrollView>
      <WUpdateKycModal isVisible={asksForKyc} onCloseModal={() => setAsksForKyc(false)} />
    </Box>
  );
};
