import {
  FS_DEPOSIT_DEFAULT_MIN_AMOUNT,
  FS_DEPOSIT_DIVISIBLE_AMOUNT,
  FS_DEPOSIT_INITIAL_SUGGESTIONS,
} from '@/core/savings';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, SavingsPredictInterest, Text, WAmountInputScreenTemplate } from '@/libs/ui';
import { useDepositAmount } from './useDepositAmount';

const Room = ({ most }: { most: number }) => (
  <Text marginTop={12} color={themeColors.text70}>
    <Trans
      i18nKey="saving_input_screen.remaining_amount"
      values={{ amount: formatNumber(most) }}
      components={{ bold: <Text bold color={themeColors.primary100} /> }}
    />
  </Text>
);

/** How much the customer puts into flexible savings. */
export const FSDepositInputScreen = () => {
  const { t } = useTranslation();
  const { amount, setAmount, pressKey, most, rate, error, confirm } = useDepositAmount();
  return (
    <WAmountInputScreenTemplate
      title={t('fs_deposit_input.title')}
      aboveInput={
        <Text bold size={20} lineHeight={28} marginTop={8} marginBottom={16}>
          {t('fs_deposit_input.input_title')}
        </Text>
      }
      inputLabel={t('fs_deposit_input.input_label')}
      inputPlaceholder={t('fs_deposit_input.input_placeholder', {
        minAmount: inDong(FS_DEPOSIT_DEFAULT_MIN_AMOUNT),
      })}
      amount={amount ? formatNumber(amount) : ''}
      error={error}
      onKeyPress={pressKey}
      showInputMax={most >= FS_DEPOSIT_DEFAULT_MIN_AMOUNT}
      onUsingMaxAmount={() => setAmount(most)}
      showSuggestions
      initialSuggestions={FS_DEPOSIT_INITIAL_SUGGESTIONS}
      suggestionMin={FS_DEPOSIT_DEFAULT_MIN_AMOUNT}
      suggestionMax={most}
      suggestionDivisible={FS_DEPOSIT_DIVISIBLE_AMOUNT}
      onSuggestionPress={setAmount}
      submitDisabled={!!error || !amount}
      onSubmitPress={confirm}
      belowInput={
        error ? null : (
          <>
            <Room most={most} />
            {amount ? (
              <Box marginTop={16}>
                <SavingsPredictInterest
                  type="fs"
                  depositAmount={amount}
                  termInterestRate={rate}
                  managementFeeRate={0}
                />
              </Box>
            ) : null}
          </>
        )
      }
      testIDScreen="fs_deposit_input_screen"
    />
  );
};
