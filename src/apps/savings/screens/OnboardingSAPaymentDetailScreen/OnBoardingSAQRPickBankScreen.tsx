import { useTranslation } from '@/core/texts';
import { WSubmitButton } from '@/libs/ui';
import { BankGrid } from './BankGrid';
import { RoadScreen } from './RoadScreen';
import type { RoadScreenProps } from './roads';
import { useConfirmTransfer } from './useConfirmTransfer';
import { useOpenBank } from './useOpenBank';

/** The QR code is saved: open the banking app, scan it there, come back and say so. */
export const OnBoardingSAQRPickBankScreen = ({
  route: { params },
}: RoadScreenProps<'OnBoardingSAQRPickBankScreen'>) => {
  const { t } = useTranslation();
  const openBank = useOpenBank('OnboardingSAQRPickBankScreen');
  const { confirm, isConfirming } = useConfirmTransfer(params, params.orderId);
  return (
    <RoadScreen
      step={2}
      title={t('onboarding_sa_payment_detail.qr.open_your_bank_app_and_transfer')}
      description={t('onboarding_sa_payment_detail.qr.open_your_bank_app_and_transfer_decs')}
      footer={
        <WSubmitButton
          label={t('onboarding_sa_payment_detail.bank_info.confirm_money_transfer')}
          accessibilityLabel="confirm-money-transfer"
          loading={isConfirming}
          onPress={confirm}
        />
      }
    >
      <BankGrid onPick={openBank} />
    </RoadScreen>
  );
};
