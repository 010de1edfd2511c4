import { useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatNumber, inDong } from '@/core/utils';
import { amountAfterKey, Text, WAmountInputScreenTemplate } from '@/libs/ui';
import { useAccounts } from '../../api/savings';
import { ReadFigure } from '../../components/ReadFigure';
import { needsWholeBalance, withdrawalError } from '../../logic/amounts';

const ID = 'zlp_withdrawal_input_screen';

/** How much the customer takes out. */
export const ZLPWithdrawalInputScreen = () => {
  const { t } = useTranslation();
  const { accountId } = useRouteParams('ZLPWithdrawalInputScreen');
  const { getAccountById } = useAccounts();
  const { data: account, state, retry } = useFocusedRead(() => getAccountById(accountId));
  const [amount, setAmount] = useState(0);
  const least = account?.product?.minWithdrawAmount || 1;
  const balance = account?.totalBalance ?? 0;
  const error = account ? withdrawalError(amount, { least, balance }) : '';
  const isWholeOffered = needsWholeBalance(amount, balance);

  return (
    <WAmountInputScreenTemplate
      title={t('zlp_withdrawal_input.title')}
      aboveInput={
        <Text bold size={20} lineHeight={28} marginTop={8} marginBottom={16}>
          {t('zlp_withdrawal_input.question')}
        </Text>
      }
      inputLabel={t('zlp_withdrawal_input.input_label')}
      inputPlaceholder={account && t('zlp_withdrawal_input.input_placeholder', { minAmount: inDong(least) })}
      amount={amount ? formatNumber(amount, { decimalCount: 0 }) : ''}
      error={error}
      onKeyPress={(key) => setAmount((typed) => amountAfterKey(typed, key))}
      showSuggestions={isWholeOffered}
      suggestionMin={balance}
      suggestionMax={balance}
      onSuggestionPress={setAmount}
      submitDisabled={!account || !amount || !!error}
      onSubmitPress={() => navigate('ZLPWithdrawalConfirmScreen', { accountId, amount })}
      belowInput={
        <ReadFigure
          label={t('zlp_withdrawal_input.current_balance')}
          amount={account?.totalBalance}
          state={state}
          what={t('zlp_home.what')}
          onRetry={retry}
          testIDScreen={ID}
        />
      }
      testIDScreen={ID}
    />
  );
};
