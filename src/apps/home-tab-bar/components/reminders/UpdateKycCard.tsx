import { ReKycReason } from '@/core/constants';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { handleUpdateKyc } from '@/core/kyc';
import type { BoxProps } from '@/libs/ui';
import { WarningCard } from './WarningCard';

const DESCRIPTIONS = {
  [ReKycReason.BASIC_INFO_REJECTED]: 'kyc.update_kyc.update_card_des_1',
  [ReKycReason.SELFIE_REJECTED]: 'kyc.update_kyc.update_card_des_1',
  [ReKycReason.IDCARD_EXXPIRED]: 'kyc.update_kyc.update_card_des_2',
  [ReKycReason.IDCARD_TYPE_NOT_SUPPORT]: 'kyc.update_kyc.update_card_des_3',
} as const;

const isKnown = (reason?: string | null): reason is ReKycReason => !!reason && reason in DESCRIPTIONS;

/** Asks a verified customer to repeat the part of the identity check that the server wants again. */
export const UpdateKycCard = (layout: BoxProps) => {
  const { t } = useTranslation();
  const reason = useAppSelector((state) => state.kyc.needReKyc?.reason);
  const isVerified = useAppSelector((state) => state.user?.kyc?.status === 'approved');
  const isRefreshing = useAppSelector((state) => state.home.homeRefreshing);
  if (!isVerified || !isKnown(reason)) return null;
  return (
    <WarningCard
      title={t('kyc.update_kyc.update_card_title')}
      description={t(DESCRIPTIONS[reason])}
      cta={t('kyc.update_kyc.update')}
      isBusy={isRefreshing}
      onPress={() => handleUpdateKyc(reason)}
      testIDButton="home_screen.update_kyc.touch_area"
      {...layout}
    />
  );
};
