import { useState } from 'react';
import { client } from '@/core/graphql';
import { useWhile } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { WBankTransferLayout } from '@/libs/ui';
import { INVESTMENT_PACKAGE, openTransactions } from '../../api/packages';

/** How what was asked for has ended, once it has. */
const useEnd = (id?: string, transactionId?: string) => {
  const [end, setEnd] = useState<string>();
  const read = async () => {
    const { data } = await client.query({ query: INVESTMENT_PACKAGE, variables: { id } });
    // Others come meanwhile, such as the profit of a share that was sold.
    const asked = data?.investment_package?.transactions?.filter((one) => one.id === transactionId);
    if (!openTransactions(asked).length) setEnd(asked?.[0]?.status?.toUpperCase());
  };
  useWhile(!!id && !!transactionId && !end, () => void read().catch(() => undefined));
  return end;
};

/** How to transfer the money for an instalment or a fee. */
export const REInstallmentPaymentInfoScreen = () => {
  const {
    id,
    transactionId,
    amount = 0,
    rewardAmount = 0,
    packageId = '',
  } = useRouteParams('REInstallmentPaymentInfoScreen');
  const end = useEnd(id, transactionId);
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
      isPaid={end === 'SUCCESS'}
      isCancelled={end === 'CANCELLED'}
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
