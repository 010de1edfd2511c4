import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { useAutoApprovedLimit } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, Text, WAmountInputScreenTemplate, WUnread } from '@/libs/ui';
import { useWithdrawAmount } from './useWithdrawAmount';

const ID = 'fs_withdraw_input_screen';
const MILLION = 1_000_000;

/** Whether somebody looks at a withdrawal of this amount before it is paid out. */
const ApprovalNote = ({ amount }: { amount: number }) => {
  const { t } = useTranslation();
  const { limit, isConfigured } = useAutoApprovedLimit('fs');
  if (!isConfigured || !amount) return null;
  const values = { amount: formatNumber(limit / MILLION) };
  return (
    <Box flexDirection="row" marginTop={16} testID={`${ID}.approval_note.box`}>
      <ClockIcon size={20} color={themeColors.primary100} />
      <Text flex={1} marginLeft={8} color={themeColors.text70}>
        {amount > limit
          ? t('fs_withdraw_input.not_allow_auto_approved_message', values)
          : t('fs_withdraw_input.allow_auto_approved_message', values)}
      </Text>
    </Box>
  );
};

type Balance = ReturnType<typeof useWithdrawAmount>['balance'];

const BalanceLine = ({ withdrawable, read, isLoading }: Balance) => {
  const { t } = useTranslation();
  if (withdrawable === undefined && !isLoading) {
    return <WUnread what={t('common.balance')} onRetry={read} marginTop={12} testIDScreen={ID} />;
  }
  return (
    <Text marginTop={12} color={themeColors.text70}>
      {`${t('common.current_balance')}: `}
      <Text bold color={themeColors.primary100} testID={`${ID}.balance.text`}>
        {inDong(withdrawable)}
      </Text>
    </Text>
  );
};

/** How much the customer takes out of flexible savings. */
export const FSWithdrawInputScreen = () => {
  const { t } = useTranslation();
  const { balance, least, amount, setAmount, pressKey, error, canConfirm, suggestion, confirm } =
    useWithdrawAmount();
  return (
    <WAmountInputScreenTemplate
      title={t('fs_withdraw_input.title')}
      aboveInput={
        <Text bold size={20} lineHeight={28} marginTop={8} marginBottom={16}>
          {t('fs_withdraw_input.question')}
        </Text>
      }
      inputLabel={t('fs_withdraw_input.input_label')}
      inputPlaceholder={t('fs_withdraw_input.input_placeholder', { minAmount: inDong(least) })}
      amount={amount ? formatNumber(amount) : ''}
      error={error}
      onKeyPress={pressKey}
      showSuggestions={suggestion !== undefined}
      initialSuggestions={suggestion === undefined ? [] : [suggestion]}
      suggestionMin={least}
      suggestionMax={suggestion}
      onSuggestionPress={setAmount}
      submitDisabled={!canConfirm}
      onSubmitPress={confirm}
      belowInput={
        <>
          <BalanceLine {...balance} />
          <ApprovalNote amount={amount} />
        </>
      }
      testIDScreen={ID}
    />
  );
};
