import { useInterestRateString } from '@/core/hooks';
import { useTranslation } from '@/core/texts';
import { formatNumber, inDong } from '@/core/utils';
import { Badge, HStack, Text, WAmountInputScreenTemplate, WLink } from '@/libs/ui';
import { ReadFigure } from '../../components/ReadFigure';
import { useDepositAmount } from './useDepositAmount';

const ID = 'zlp_deposit_input_screen';
const SUGGESTIONS = [10_000_000, 50_000_000, 100_000_000];

/** How much the customer puts in. */
export const ZLPDepositInputScreen = () => {
  const { t } = useTranslation();
  const { limits, amount, setAmount, error, ...input } = useDepositAmount();
  const { minDepositAmount: least, remainingDepositAmount: most } = limits;
  return (
    <WAmountInputScreenTemplate
      title={t('zlp_deposit.deposit')}
      aboveInput={
        <HStack marginBottom={16}>
          <Text>{t('zlp_deposit.interest')}</Text>
          <Badge content={useInterestRateString(input.interest)} />
        </HStack>
      }
      inputLabel={t('zlp_deposit.input_amount')}
      inputPlaceholder={
        least === undefined ? '' : t('zlp_deposit.input_placeholder', { minDeposit: inDong(least) })
      }
      amount={amount ? formatNumber(amount) : ''}
      error={error}
      onKeyPress={input.pressKey}
      showSuggestions={!!most && most >= (least ?? 0)}
      initialSuggestions={SUGGESTIONS.filter((chip) => chip >= (least ?? 0) && chip <= (most ?? 0))}
      suggestionMin={least}
      suggestionMax={most}
      onSuggestionPress={setAmount}
      fieldLabel="Số tiền"
      submitId="saving_deposit_now"
      submitDisabled={!input.canConfirm}
      onSubmitPress={input.confirm}
      belowInput={
        <ReadFigure
          label={t('zlp_deposit.limit_deposit')}
          amount={most}
          state={limits.state}
          what={t('zlp_deposit.what')}
          onRetry={limits.retry}
          testIDScreen={ID}
        >
          {most ? (
            <WLink
              label={t('zlp_deposit.deposit_maximum')}
              testID={`${ID}.deposit_maximum.touch_area`}
              onPress={() => setAmount(most)}
            />
          ) : null}
        </ReadFigure>
      }
      testIDScreen={ID}
    />
  );
};
