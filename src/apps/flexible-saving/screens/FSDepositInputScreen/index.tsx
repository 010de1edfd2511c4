import {
  FS_DEPOSIT_DEFAULT_MIN_AMOUNT,
  FS_DEPOSIT_DIVISIBLE_AMOUNT,
  FS_DEPOSIT_INITIAL_SUGGESTIONS,
} from '@/core/savings';
import { Trans, useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatNumber, inDong } from '@/core/utils';
import { Box, SavingsPredictInterest, Text, WAmountInputScreenTemplate, WUnread } from '@/libs/ui';
import { useDepositAmount } from './useDepositAmount';

const ID = 'fs_deposit_input_screen';

type Amount = ReturnType<typeof useDepositAmount>;

const Room = ({ most, isReading, readMost }: Pick<Amount, 'most' | 'isReading' | 'readMost'>) => {
  const { t } = useTranslation();
  if (most === undefined && !isReading) {
    return (
      <WUnread what={t('saving_input_screen.limit')} onRetry={readMost} marginTop={12} testIDScreen={ID} />
    );
  }
  if (most === 0)
    return (
      <Text marginTop={12} color={themeColors.text70}>
        {t('fs_deposit_input.no_room')}
      </Text>
    );
  return (
    <Text marginTop={12} color={themeColors.text70}>
      <Trans
        i18nKey="saving_input_screen.remaining_amount"
        values={{ amount: inDong(most) }}
        components={{ bold: <Text bold color={themeColors.primary100} /> }}
      />
    </Text>
  );
};

/** How much the customer puts into flexible savings. */
export const FSDepositInputScreen = () => {
  const { t } = useTranslation();
  const deposit = useDepositAmount();
  const { amount, setAmount, pressKey, most, rate, error, confirm } = deposit;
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
      showInputMax={!!most}
      onUsingMaxAmount={() => setAmount(most ?? 0)}
      showSuggestions={most !== 0}
      initialSuggestions={FS_DEPOSIT_INITIAL_SUGGESTIONS}
      suggestionMin={FS_DEPOSIT_DEFAULT_MIN_AMOUNT}
      suggestionMax={most}
      suggestionDivisible={FS_DEPOSIT_DIVISIBLE_AMOUNT}
      onSuggestionPress={setAmount}
      submitDisabled={!!error || !amount || most === undefined}
      onSubmitPress={confirm}
      belowInput={
        error ? null : (
          <>
            <Room {...deposit} />
            {amount && rate ? (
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
      testIDScreen={ID}
    />
  );
};
