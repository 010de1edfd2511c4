import { ClockIcon } from 'phosphor-react-native/src/icons/Clock';
import { calculateActualReceiveTermSaving, useAutoApprovedLimit } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, Text, WKeypadScreen, WUnread } from '@/libs/ui';
import { TSWithdrawWarningCard } from './TSWithdrawWarningCard';
import { useWithdrawInput, type WithdrawInput } from './useWithdrawInput';

const ID = 'ts_withdraw_input_screen';
const MILLION = 1_000_000;

/** Whether somebody looks at the withdrawal before it is paid out. */
const ApprovalNote = ({ amount, holdingDays, currentRate: interestRate }: WithdrawInput) => {
  const { t } = useTranslation();
  const { limit, isConfigured } = useAutoApprovedLimit('ts');
  if (!isConfigured || !amount) return null;
  const { actualReceive } = calculateActualReceiveTermSaving({
    amount,
    feeRate: 0,
    holdingDays,
    interestRate,
  });
  const values = { amount: formatNumber(limit / MILLION) };
  return (
    <Box flexDirection="row" marginTop={12} testID={`${ID}.approval_note.box`}>
      <ClockIcon size={20} color={themeColors.primary100} />
      <Text flex={1} marginLeft={8} color={themeColors.text70}>
        {actualReceive > limit
          ? t('ts_withdraw_screen.not_allow_auto_approved_message', values)
          : t('ts_withdraw_screen.allow_auto_approved_message', values)}
      </Text>
    </Box>
  );
};

const Details = (input: WithdrawInput) => {
  const { t } = useTranslation();
  const { account, isLoading, amount, error, available, isTouched } = input;
  if (!account && !isLoading) {
    return <WUnread what={t('common.balance')} onRetry={input.retry} marginTop={12} testIDScreen={ID} />;
  }
  return (
    <>
      <Text marginTop={12} color={themeColors.text70}>
        {`${t('common.current_balance')}: `}
        <Text bold color={themeColors.primary100} testID={`${ID}.balance.text`}>
          {inDong(account && available)}
        </Text>
      </Text>
      {account ? (
        <>
          <ApprovalNote {...input} />
          <TSWithdrawWarningCard
            marginTop={16}
            amount={amount}
            currentRate={input.currentRate}
            matureRate={input.matureRate}
            holdingDays={input.holdingDays}
            duration={input.duration}
            invalidInput={!!error || !isTouched}
            testIDScreen={ID}
          />
        </>
      ) : null}
    </>
  );
};

/** How much the customer takes out before the term has ended. */
export const TSWithdrawInputScreen = () => {
  const { t } = useTranslation();
  const input = useWithdrawInput();
  const { account, amount, error } = input;
  return (
    <WKeypadScreen
      title={t('common.withdraw')}
      inputLabel={t('ts_withdraw_screen.input_amount')}
      inputPlaceholder={t('ts_withdraw_screen.minimum_amount', { amount: inDong(input.least) })}
      error={account ? error : ''}
      value={amount}
      isProposed={!input.isTouched}
      onChangeValue={input.changeAmount}
      onConfirm={input.confirm}
      disabled={!input.canConfirm}
      accessibilityLabel="withdraw_confirm"
      testIDScreen={ID}
    >
      <Details {...input} />
    </WKeypadScreen>
  );
};
