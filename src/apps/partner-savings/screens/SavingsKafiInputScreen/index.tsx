import { AmountSuggestion } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { Box, WKeypadScreen, WPlaceholder, WUnread } from '@/libs/ui';
import { isPromoted } from '../../logic/depositAmount';
import { PredictInterest, RemainingDepositHasBonusCard } from './PredictInterest';
import { useDepositInput, type DepositInput } from './useDepositInput';

const ID = 'savings_kafi_input_screen';

const Terms = ({ product, promotion, state, retry, amount, bounds }: DepositInput) => {
  const { t } = useTranslation();
  if (!product) {
    return state === 'loading' ? (
      <WPlaceholder height={20} />
    ) : (
      <WUnread what={t('sa_kafi_intro.what')} onRetry={retry} testIDScreen={ID} />
    );
  }
  return (
    <>
      <RemainingDepositHasBonusCard product={product} promotion={promotion} least={bounds.least} />
      <PredictInterest product={product} hasPromotion={isPromoted(amount, promotion)} />
    </>
  );
};

/** How much the customer puts into a product of the partner. */
export const SavingsKafiInputScreen = () => {
  const { t } = useTranslation();
  const input = useDepositInput();
  const { amount, bounds } = input;
  return (
    <WKeypadScreen
      title={t('sa_kafi_intro.deposit_label')}
      inputLabel={t('common.amount_input')}
      inputPlaceholder={
        input.product && t('sa_kafi_input.required_min_amount', { amount: inDong(bounds.least) })
      }
      isFixed={input.isFixed}
      error={input.error}
      value={amount}
      onChangeValue={input.changeAmount}
      suggestionList={AmountSuggestion}
      minSuggestion={bounds.least}
      maxSuggestion={bounds.most}
      disabled={!input.canConfirm}
      onConfirm={input.confirm}
      accessibilityLabel="saving_deposit_now"
      testIDScreen={ID}
    >
      <Box marginTop={16} gap={16}>
        <Terms {...input} />
      </Box>
    </WKeypadScreen>
  );
};
