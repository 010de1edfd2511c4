import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useAccounts, useWithdrawalMetadata } from '../../api/savings';
import { useWalletUser } from '../../logic/useWalletUser';

/** Where the money comes from, what that costs, and the account that the customer has chosen for it. */
export const useWithdrawal = () => {
  const { accountId, amount } = useRouteParams('ZLPWithdrawalConfirmScreen');
  const { getAccountById } = useAccounts();
  const { getUser } = useWalletUser();
  const { getWithdrawalMetadata } = useWithdrawalMetadata();
  const source = useFocusedRead(() => getAccountById(accountId));
  const user = useFocusedRead(getUser);
  const costs = useFocusedRead(() => getWithdrawalMetadata(accountId, amount));
  const phone = useAppSelector(({ zlp }) => zlp.phone);
  const [chosen, setChosen] = useState('');

  const banks = user.data?.bankAccounts ?? [];
  const bank = banks.find(({ accountNumber }) => accountNumber === chosen) ?? banks[0];
  return {
    amount,
    account: source.data,
    fee: costs.data?.transactionFees?.[0]?.transferFeeAmount,
    banks,
    bank,
    chooseBank: setChosen,
    banksState: user.state,
    readBanks: user.retry,
    canConfirm: !!bank && source.state !== 'loading',
    confirm: () => {
      if (!bank) return;
      const { accountNumber } = bank;
      navigate('ZLPWithdrawalOtpScreen', { phone, amount, accountNumber, accountId });
    },
  };
};
