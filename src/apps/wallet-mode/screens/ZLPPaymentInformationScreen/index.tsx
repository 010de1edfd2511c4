import { useState } from 'react';
import { useBackHandler, useFocusedRead } from '@/core/hooks';
import { goBack, navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { serverNow } from '@/core/utils';
import { WBankTransferLayout } from '@/libs/ui';
import type { DepositBank } from '../../api/records';
import { useBankDeposit } from '../../api/savings';

const toReceiving = ({ accountOwner, ...account }: DepositBank) => ({
  ...account,
  accountName: accountOwner,
  status: 'active',
});

/** How to pay for a deposit. */
export const ZLPPaymentInformationScreen = () => {
  const { t } = useTranslation();
  const { amount, bankMemo, from } = useRouteParams('ZLPPaymentInformationScreen');
  const { fetchData } = useBankDeposit();
  const { data, state, retry } = useFocusedRead(async () =>
    (await fetchData())?.bankDeposit?.map(toReceiving),
  );
  const [now] = useState(() => new Date(serverNow()));
  const close = () => {
    if (from === 'ZLPPendingTransactionDetailScreen') goBack();
    else navigate('ZLPHomeScreen');
  };
  useBackHandler(() => {
    close();
    return true;
  });
  // Without an account to transfer to there is nothing to show of the order.
  const order = data ? bankMemo : '';
  return (
    <WBankTransferLayout
      productType="zlp"
      loading={state === 'loading'}
      orderId={order}
      amount={amount}
      packageId={order}
      packageIdWithoutRefix={order}
      noQRPrefix
      usingBanks={data}
      productName={t('zlp_confirm_deposit.profitable_balance')}
      showConfirmPayment={false}
      showCountDown={false}
      created_at={now}
      userInvested
      onRetry={retry}
      onPressX={close}
      testIDScreen="zlp_payment_information_screen"
    />
  );
};
