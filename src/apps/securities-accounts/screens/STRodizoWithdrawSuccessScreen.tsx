/*
 * Shows the receipt of an accepted withdrawal. The figures are those useWithdrawal stored before
 * the code was entered, so fees and total match what the customer confirmed, and nothing is read
 * or worked out anew.
 */
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { MoveSuccess } from '../components/MoveSuccess';

/** Money has left a sub-account for the bank. */
export const STRodizoWithdrawSuccessScreen = () => {
  const { t } = useTranslation();
  const withdrawal = useAppSelector(({ stock }) => stock.rodizoWithdrawInfo);
  // Nothing stored means nothing to report, so the screen draws nothing.
  if (!withdrawal) return null;
  // The total already contains the transfer fee, which has its own row and reads as free when it
  // is 0. The advance fee is passed separately and is not in the total.
  const { subAccountNo, fullName, bankAccount, bankName, amount, transferFee, totalAmount, advanceFee } =
    withdrawal;
  return (
    <MoveSuccess
      title={t('stock.rodizo_withdraw_success.transaction_complete')}
      amount={inDong(amount)}
      description={t('stock.rodizo_withdraw_success.on_its_way')}
      facts={[
        [t('stock.rodizo_withdraw_success.account_source'), subAccountNo],
        [t('stock.rodizo_withdraw_success.beneficiary_account'), fullName],
        [t('stock.rodizo_withdraw_success.bank'), `${bankAccount} - ${bankName}`],
        [
          t('stock.rodizo_withdraw_success.withdraw_fee'),
          transferFee > 0 ? inDong(transferFee) : t('stock.rodizo_withdraw_success.free'),
        ],
        [t('stock.rodizo_withdraw_success.total_money'), inDong(totalAmount)],
      ]}
      advance={{
        label: t('stock.rodizo_withdraw_success.temp_advance_fee'),
        note: t('stock.rodizo_withdraw_success.temp_advance_fee_description'),
        fee: advanceFee,
      }}
      closeTapId="close"
      testIDScreen="STRodizoWithdrawSuccessScreen"
    />
  );
};
