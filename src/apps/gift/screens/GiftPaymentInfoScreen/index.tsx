import { useState } from 'react';
import { useWQuery } from '@/core/graphql';
import { useBackHandler } from '@/core/hooks';
import { goBack, replaceSteps, useRouteParams } from '@/core/navigation';
import { INVESTMENT_PACKAGE } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { showApiError } from '@/core/toast';
import { serverNow } from '@/core/utils';
import { WBankTransferLayout } from '@/libs/ui';

const OVER = ['CANCELLED', 'FAILED'];

/** How to pay for a gift by bank transfer. */
export const GiftPaymentInfoScreen = () => {
  const { t } = useTranslation();
  const { id = '', ...given } = useRouteParams('GiftPaymentInfoScreen');
  const [now] = useState(() => new Date(serverNow()));
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  const { data, loading } = useWQuery(INVESTMENT_PACKAGE, {
    variables: { id },
    skip: !id,
    onError: showApiError,
  });
  const pack = data?.investment_package;
  const payment = pack?.transactions?.[0];

  const handleClose = () => {
    if (given.fromScreen === 'GiftConfirmDepositScreen')
      replaceSteps(['GiftPaymentInfoScreen'], 'GiftManagementScreen');
    else goBack();
  };
  useBackHandler(() => {
    handleClose();
    return true;
  });

  return (
    <WBankTransferLayout
      showCountDown
      orderId=""
      navLeft={null}
      loading={loading}
      amount={payment?.amount ?? given.amount ?? 0}
      packageId={pack?.prefix_package_id ?? given.code ?? ''}
      packageIdWithoutRefix={pack?.package_id ?? given.codeWithoutRefix ?? ''}
      productType="fs"
      productName={t('common.flexible_saving')}
      isConfirmedPayment={payment?.confirmed_payment ?? false}
      isCancelled={OVER.includes(pack?.status ?? given.status ?? '')}
      created_at={payment?.created_at ?? given.createdAt ?? now}
      userInvested={userInvested}
      isGift
      receiverId={given.receiverId}
      onPressX={handleClose}
      testIDScreen="gift_payment_info_screen"
    />
  );
};
