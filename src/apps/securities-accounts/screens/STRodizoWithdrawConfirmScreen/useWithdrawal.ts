/*
 * Holds the state of the withdrawal confirmation: it reads the bank accounts with their fees,
 * keeps one marked, and checks the withdrawal before the code is asked for. Amount and sub-account
 * come from the route. A withdrawal that passes is stored in the stock slice, and then the code
 * screen opens.
 */
import { useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useRodizoBankAccounts } from '@/core/securities';
import { useAppDispatch } from '@/core/state';
import { setRodizoWithdrawInfo } from '@/core/state/slices/stock';
import { t } from '@/core/texts';
import { getRodizoWithdrawFees, validateRodizoWithdraw } from '../../api/money';
import { refusalText } from '../../api/outcome';

interface BankAccount {
  sub_account: string | null;
  bank_id: string | null;
  bank_account: string | null;
}

/** Two banks may have given out the same number: many take the customer's phone number. */
export const bankKeyOf = ({ sub_account, bank_id, bank_account }: BankAccount) =>
  [sub_account, bank_id, bank_account].join(' ');

export const useWithdrawal = () => {
  const { subAccountNo, amount } = useRouteParams('STRodizoWithdrawConfirmScreen');
  const dispatch = useAppDispatch();
  const { getRodizoBeneficiaryBankAccounts } = useRodizoBankAccounts();
  /** Every bank account with what a transfer to it costs, as far as that can be read. */
  const { data: banks, ...read } = useFocusedRead(async () => {
    const { data } = await getRodizoBeneficiaryBankAccounts();
    const accounts = data?.st_partner_beneficiary_bank_accounts;
    if (!accounts) return undefined;
    const fees = await Promise.all(
      accounts.map(({ bank_id }) => getRodizoWithdrawFees({ subAccountNo, amount, bankID: bank_id ?? '' })),
    );
    // One bank with fees is enough to show the list, so with three accounts and one answer all
    // three appear. When every fee is missing the whole read gives undefined. An empty list of
    // accounts is a valid result.
    if (accounts.length && !fees.some((one) => one)) return undefined;
    // Promise.all keeps the order of its input, so the index pairs each account with its own fees.
    return accounts.map((account, index) => ({ ...account, fees: fees[index] }));
  });
  // Keeps the key and not the account, since every read creates new account objects.
  const [chosen, choose] = useState<string>();
  // Prefers the marked account, then the first with known fees, then simply the first.
  const bank =
    banks?.find((one) => bankKeyOf(one) === chosen) ?? banks?.find(({ fees }) => fees) ?? banks?.[0];
  // The first mark stays, too, when the fees are read anew.
  if (bank && bankKeyOf(bank) !== chosen) choose(bankKeyOf(bank));
  const [error, setError] = useState('');

  const [confirm, isSending] = useSending(async () => {
    if (!bank?.bank_id) return setError(t('stock.rodizo_refusal.bank_not_found'));
    if (!bank.fees) return;
    const { bank_id: bankId, fees } = bank;
    const { transferFee, advanceFee } = fees;
    const totalAmount = amount + transferFee;
    // The fee must fit too: withdrawing 1,000,000 with a fee of 2,000 is turned down here if
    // 1,001,000 can be withdrawn, without asking the server.
    if (totalAmount > fees.withdrawableAmount) return setError(t('stock.rodizo_refusal.balance_not_enough'));
    const { isDone, refusal } = await validateRodizoWithdraw({ subAccountNo, amount, bankID: bankId });
    if (!isDone) return setError(refusalText(refusal));
    // Runs after validation has passed. The details are stored now because the code screen's route
    // carries just the sub-account, amount and bank id, not the fees or names the success screen
    // shows.
    return () => {
      dispatch(
        setRodizoWithdrawInfo({
          subAccountNo,
          amount,
          transferFee,
          totalAmount,
          advanceFee,
          bankAccount: bank.bank_account ?? '',
          bankName: bank.short_bank_name ?? '',
          fullName: bank.full_name ?? '',
        }),
      );
      navigate('STRodizoOTPInputScreen', { subAccountNo, amount, bankId });
    };
  });

  return {
    subAccountNo,
    amount,
    banks,
    bank,
    // Locked while sending, so the marked bank stays the one being validated.
    choose: (key: string) => !isSending && choose(key),
    read,
    confirm: () => void confirm(),
    isSending,
    error,
    closeError: () => setError(''),
  };
};
