import { useEffect } from 'react';
import { navigate } from '@/core/navigation';
import { formatAmount, formatDong, useUserSavingBalance } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { AmountScreen } from '../components/AmountScreen';
import { useAmountEntry } from '../logic/useAmountEntry';
import { usePinFirst } from '../logic/usePinFirst';

const SUGGESTIONS = [200_000, 500_000] as const;

/** How much of the flexible savings is to become money for buying shares. */
export const STFRSDepositFromSaving = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_convert_from_saving'), [logEvent]);
  const { userSavingBalance, state, getUserSavingBalance } = useUserSavingBalance();
  const { error, change, confirm, balance, retry } = useAmountEntry(
    { balance: userSavingBalance, state, read: getUserSavingBalance },
    'stock.frs_deposit_from_sa.error_converted_amount_cannot_be_gather_than_saving_balance',
  );
  const { goOn, pinAlert } = usePinFirst(() =>
    confirm(
      (amount) => navigate('STFRSDepositInputPinCode', { amount }),
      (amount) => (amount > 0 ? undefined : t('stock.frs_deposit_from_sa.error_empty_price')),
    ),
  );
  return (
    <>
      <AmountScreen
        title={t('stock.frs_deposit_from_sa.input_conversion_amount')}
        balance={t('stock.frs_deposit_from_sa.saving_balance_label', {
          balance: formatAmount(balance, true),
        })}
        onRetry={retry}
        suggestionData={balance ? [...SUGGESTIONS, Math.floor(balance)] : SUGGESTIONS}
        formatSuggestionData={(value, index) =>
          index < SUGGESTIONS.length ? formatDong(value) : t('stock.frs_deposit_from_sa.all_label')
        }
        error={error}
        onChange={change}
        confirmLabel={t('stock.frs_deposit_from_sa.confirm_label')}
        confirmId="confirm-deposit-from-saving"
        onConfirm={goOn}
      />
      {pinAlert}
    </>
  );
};
