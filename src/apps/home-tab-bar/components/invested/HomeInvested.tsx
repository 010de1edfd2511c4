import { useRef } from 'react';
import { CollectionPath } from '@/core/cloud';
import { useAppSelector } from '@/core/state';
import {
  Box,
  Later,
  PromotionBanners,
  SavingsCreateContractWarning,
  SCREEN_PADDING_HORIZONTAL,
  WStartInvestBottomSheet,
  type BottomSheetRef,
} from '@/libs/ui';
import { BalanceCard } from '../balance/BalanceCard';
import { AdsBannerSlide } from '../banners/AdsBannerSlide';
import {
  AIBanner,
  ProfileReminder,
  UnlessContractOwed,
  UpdateEkycIdCardTypeWarning,
  UpdateKycCard,
} from '../reminders';
import { FundSection } from './FundSection';
import { GSSection } from './GSSection';
import { InvestedSASection } from './InvestedSASection';
import { Shortcuts } from './Shortcuts';

const ID = 'home_screen';

/** The body of the home for a customer who holds an investment. */
export const HomeInvested = ({ isHideKafiProduct }: { isHideKafiProduct: boolean }) => {
  const sheet = useRef<BottomSheetRef>(null);
  const balance = useAppSelector(({ savingKafiPartner }) => savingKafiPartner.kafiAccount?.balance) ?? 0;
  return (
    <>
      {balance > 0 && !isHideKafiProduct ? (
        <SavingsCreateContractWarning
          amount={balance}
          marginBottom={16}
          marginHorizontal={SCREEN_PADDING_HORIZONTAL}
        />
      ) : null}
      <UnlessContractOwed>
        <BalanceCard testIDScreen={ID} onPlusPress={() => sheet.current?.present()} />
      </UnlessContractOwed>
      <UpdateKycCard marginTop={16} marginHorizontal={SCREEN_PADDING_HORIZONTAL} />
      <UpdateEkycIdCardTypeWarning />
      <Shortcuts isHideKafiProduct={isHideKafiProduct} />
      <Later>
        <AIBanner marginBottom={24} />
        <Box gap={32}>
          <AdsBannerSlide />
          <PromotionBanners collectionPath={CollectionPath.promotion_banners} testIDScreen={ID} />
          <ProfileReminder testIDScreen={ID} />
          <GSSection />
          <InvestedSASection />
          <FundSection />
        </Box>
        <WStartInvestBottomSheet
          ref={sheet}
          testIDScreen={ID}
          isHideKafiProduct={isHideKafiProduct}
          closeSheet={() => sheet.current?.close()}
        />
      </Later>
    </>
  );
};
