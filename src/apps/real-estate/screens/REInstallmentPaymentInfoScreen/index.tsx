import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { WBankTransferLayout } from '@/libs/ui';

/** How to transfer the money for an instalment or a fee. */
export const REInstallmentPaymentInfoScreen = () => {
  const { amount = 0, rewardAmount = 0, packageId = '' } = useRouteParams('REInstallmentPaymentInfoScreen');
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  return (
    <WBankTransferLayout
      productType="re"
      amount={amount - rewardAmount}
      reward_amount={rewardAmount}
      packageId={packageId}
      packageIdWithoutRefix={packageId}
      orderId=""
      showConfirmPayment={false}
      isConfirmedPayment={false}
      showCountDown={false}
      created_at=""
      productName=""
      navLeft={null}
      userInvested={userInvested}
      onPressX={goBack}
      testIDScreen="re_installment_payment_info_screen"
    />
  );
};
