/*
 * Lets the customer enter an amount to move into savings and passes it on to the PIN screen. The
 * disposable balance feeds `useAmountEntry`, which supplies the error, the handlers and the
 * balance to show. Pressing the button goes through `usePinFirst` before `confirm` is reached.
 */
import { navigate } from '@/core/navigation';
import { formatAmount, formatDong, useFRSDisposableBalance } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { AmountScreen } from '../components/AmountScreen';
import { useAmountEntry } from '../logic/useAmountEntry';
import { usePinFirst } from '../logic/usePinFirst';

/**
 * Amounts in dong, written out by `formatDong` when they are shown.
 */
const SUGGESTIONS = [500_000, 1_000_000, 1_500_000] as const;

/** How much of the own account's money is to become flexible savings. */
export const STFRSWithdrawToFS = () => {
  const { t } = useTranslation();
  const { frsBalance, state, getFRSDisposable } = useFRSDisposableBalance();
  const { error, change, confirm, balance, retry } = useAmountEntry(
    { balance: frsBalance, state, read: getFRSDisposable },
    'stock.frs_withdrawal.error_no_enough_balance',
  );
  // The amount comes from `confirm`'s callback, so navigation uses what the entry hands over.
  // `pinAlert` must be rendered below for the hook to show its alert.
  const { goOn, pinAlert } = usePinFirst(() =>
    confirm((amount) => navigate('STFRSWithdrawalToFSInputPinCode', { amount })),
  );
  return (
    <>
      <AmountScreen
        title={t('stock.frs_withdraw_to_fs.screen_title')}
        balance={t('stock.frs_withdraw_to_fs.balance', { balance: formatAmount(balance, true) })}
        onRetry={retry}
        suggestionData={SUGGESTIONS}
        formatSuggestionData={formatDong}
        error={error}
        onChange={change}
        confirmLabel={t('stock.frs_withdraw_to_fs.confirm')}
        confirmId="confirm-withdraw-to-fs"
        onConfirm={goOn}
      />
      {pinAlert}
    </>
  );
};
