import { MULTIPLES_AMOUNT } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WKeypadScreen } from '@/libs/ui';
import { useDepositAmount } from './useDepositAmount';

/** How much the customer pays into the group. */
export const GSDepositInputScreen = () => {
  const { t } = useTranslation();
  const { amount, setAmount, least, most, ...input } = useDepositAmount();
  return (
    <WKeypadScreen
      title={t('deposit.deposit_title')}
      inputLabel={t('common.amount_input')}
      inputPlaceholder={t('saving_input_screen.input_placeholder', { amount: inDong(least) })}
      value={amount}
      onChangeValue={setAmount}
      error={input.error}
      suggestionList={input.suggestions}
      minSuggestion={least}
      maxSuggestion={most}
      suggestionStep={MULTIPLES_AMOUNT}
      disabled={!input.canConfirm}
      onConfirm={input.confirm}
      accessibilityLabel="saving_deposit_now"
      testIDScreen="gs_deposit_input_screen"
    />
  );
};
