/*
 * Lets the customer enter an amount to withdraw to the bank and passes it on to the PIN screen.
 * The buying power feeds `useAmountEntry`, which supplies the error, the handlers and the balance
 * to show. On top of the entry's own checks, `confirm` is given a minimum to test.
 */
import { useEffect } from 'react';
import { navigate } from '@/core/navigation';
import { FS_WITHDRAW_DEFAULT_MIN_AMOUNT } from '@/core/savings';
import { formatAmount, useFRSUserBuyingPower } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { AmountScreen } from '../components/AmountScreen';
import { useAmountEntry } from '../logic/useAmountEntry';

/** The same as out of savings. */
const MINIMUM = FS_WITHDRAW_DEFAULT_MIN_AMOUNT;

/** How much of the own account's money goes to the customer's bank account. */
export const STFRSWithdrawal = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  // Logged on mount, and again only if `logEvent` becomes another function.
  useEffect(() => logEvent('stock_visit_withdrawal', { stock_account: 'Mavelo' }), [logEvent]);
  const { frsUserBP, state, getUserBuyingPower } = useFRSUserBuyingPower();
  const { error, change, confirm, balance, retry } = useAmountEntry(
    { balance: frsUserBP, state, read: getUserBuyingPower },
    'stock.frs_withdrawal.error_no_enough_balance',
  );
  // Returns the text of the error, or undefined when the amount will do. Exactly `MINIMUM` passes;
  // one less gives the message with the minimum written into it.
  const checkMinimum = (amount: number) =>
    amount < MINIMUM
      ? t('stock.frs_withdrawal.minimum_withdrawal_amount', { minimumWithdrawal: formatAmount(MINIMUM) })
      : undefined;
  return (
    <AmountScreen
      title={t('stock.frs_withdrawal.enter_withdrawal_amount')}
      balance={t('stock.frs_withdrawal.account_balance', { buying_power: formatAmount(balance, true) })}
      onRetry={retry}
      error={error}
      onChange={change}
      confirmLabel={t('stock.frs_withdrawal.confirm_label')}
      confirmId="confirm-withdrawal"
      onConfirm={() => confirm((amount) => navigate('STFRSWithdrawalInputPinCode', { amount }), checkMinimum)}
    />
  );
};
