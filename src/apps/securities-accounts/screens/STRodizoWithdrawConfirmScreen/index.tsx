/*
 * Lays out a withdrawal for confirmation: amount, fees, total and the bank accounts to choose
 * from. All state and the sending itself live in useWithdrawal; this component turns them into
 * rows and passes presses back. Changing the marked bank changes the fees, and with them the total
 * and whether confirming is possible. Refusals appear in a popup over the review, so the choice
 * stays in place once it is closed.
 */
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { STPopupMessage, userBankLogo, WFacts, WLink } from '@/libs/ui';
import { Review } from '../../components/Review';
import { Choice, STRodizoAccountSelection } from '../../components/STRodizoAccountSelection';
import { bankKeyOf, useWithdrawal } from './useWithdrawal';

/** A withdrawal before its code: where the money goes, and what that costs. */
export const STRodizoWithdrawConfirmScreen = () => {
  const { t } = useTranslation();
  // The marked bank is an element of banks itself, which is why the list below can find the
  // selected row by comparing objects.
  const { subAccountNo, amount, banks, bank, choose, read, confirm, isSending, error, closeError } =
    useWithdrawal();
  // Undefined when no bank is marked or when the fees of the marked one could not be read.
  // Confirming is then blocked, and in the second case the fee row offers a retry.
  const fees = bank?.fees;
  // A fee of exactly 0 reads as free. The total adds this fee to the amount, so 500,000 with a fee
  // of 2,000 gives 502,000; the advance fee has its own row and is not part of that sum.
  const fee = fees?.transferFee === 0 ? t('stock.rodizo_withdraw_success.free') : inDong(fees?.transferFee);
  return (
    <>
      <Review
        title={t('stock.rodizo_withdraw_confirmation.title')}
        read={read}
        canConfirm={!!fees}
        onConfirm={confirm}
        isSending={isSending}
        testIDScreen="STRodizoWithdrawConfirmScreen"
      >
        {banks && (
          <>
            <WFacts
              facts={[
                [t('stock.rodizo_withdraw_success.account_source'), subAccountNo],
                [t('stock.rodizo_withdraw_confirmation.amount'), inDong(amount)],
                [
                  t('stock.rodizo_withdraw_success.withdraw_fee'),
                  bank && !fees ? <WLink label={t('common.retry')} onPress={read.retry} /> : fee,
                ],
                [t('stock.rodizo_withdraw_success.total_money'), inDong(fees && amount + fees.transferFee)],
                !!fees?.advanceFee && [
                  t('stock.rodizo_withdraw_success.temp_advance_fee'),
                  inDong(fees.advanceFee),
                ],
              ]}
            />
            <Choice title={t('stock.rodizo_withdraw_confirmation.receive_account')}>
              {banks.map((one) => (
                <STRodizoAccountSelection
                  key={bankKeyOf(one)}
                  name={one.short_bank_name ?? ''}
                  accountNo={one.bank_account}
                  accountDescription={[one.short_bank_name, one.full_name].join(' - ')}
                  accountLogo={userBankLogo(one.short_bank_name ?? '')}
                  selected={one === bank}
                  onPress={() => choose(bankKeyOf(one))}
                />
              ))}
            </Choice>
          </>
        )}
      </Review>
      <STPopupMessage
        visible={!!error}
        title={t('stock.rodizo_withdraw_confirmation.transaction_failed')}
        description={error}
        buttonLabel={t('common.understood')}
        buttonTapId="try_again"
        onPressButton={closeError}
        onClose={closeError}
      />
    </>
  );
};
