import { useRef, useState } from 'react';
import { client } from '@/core/graphql';
import { useWhile } from '@/core/hooks';
import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { WBankTransferLayout } from '@/libs/ui';
import { INVESTMENT_PACKAGE, openTransactions } from '../../api/packages';

/** How what was asked for has ended, once it has. */
const useEnd = (id?: string) => {
  const [end, setEnd] = useState<string | null>();
  const asked = useRef<unknown>(undefined);
  const read = async () => {
    const { data } = await client.query({ query: INVESTMENT_PACKAGE, variables: { id } });
    const transactions = data?.investment_package?.transactions;
    const [open] = openTransactions(transactions);
    // Others come meanwhile, such as the profit of a share that was sold.
    if (open) asked.current = open.id;
    else if (asked.current) setEnd(transactions?.find((one) => one.id === asked.current)?.status);
  };
  useWhile(!!id && !end, () => void read().catch(() => undefined));
  return end;
};

/** How to transfer the money for an instalment or a fee. */
export const REInstallmentPaymentInfoScreen = () => {
  const {
    id,
    amount = 0,
    rewardAmount = 0,
    packageId = '',
  } = useRouteParams('REInstallmentPaymentInfoScreen');
  const end = useEnd(id);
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
