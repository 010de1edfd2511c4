import { AmountSuggestion } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { WFacts, WInfoBoxItem, WLink, WWarningBox } from '@/libs/ui';
import { KeypadEntry } from '../../components/KeypadEntry';
import { useCashAmount } from './useCashAmount';

const ID = 'ts_saving_input_screen';

/** How much the customer takes out of a sub-account, for the bank or for another sub-account. */
export const STRodizoCashInputScreen = () => {
  const { t } = useTranslation();
  const { isWithdrawal, available, state, retry, least, amount, setAmount, error, confirm } = useCashAmount();
  const most = available?.withdrawableAmount;
  return (
    <KeypadEntry
      title={t(`stock.rodizo_withdraw_input.${isWithdrawal ? 'withdraw' : 'transfer'}`)}
      value={amount}
      text={inDong(amount)}
      placeholder={t('stock.rodizo_withdraw_input.place_holder')}
      error={error}
      disabled={!available}
      onChangeValue={setAmount}
      onConfirm={confirm}
      suggestionList={AmountSuggestion}
      minSuggestion={least}
      maxSuggestion={most}
      accessibilityLabel="saving_deposit_now"
      closeTapId="close"
      testIDScreen={ID}
    >
      <WFacts facts={[[t('stock.rodizo_withdraw_input.cash'), inDong(available?.cash)]]}>
        <WInfoBoxItem
          leftComponent={{
            top: {
              text: t(
                `stock.rodizo_withdraw_input.${isWithdrawal ? 'withdrawal_amount' : 'transfer_amount'}`,
              ),
              toolTip: {
                title: t(
                  `stock.rodizo_withdraw_input.${isWithdrawal ? 'tooltip_title' : 'tooltip_transfer_title'}`,
                ),
                description: t(
                  `stock.rodizo_withdraw_input.${isWithdrawal ? 'tooltip_description' : 'tooltip_transfer_description'}`,
                ),
              },
            },
          }}
          rightComponent={{
            top: {
              text: state === 'failed' ? <WLink label={t('common.retry')} onPress={retry} /> : inDong(most),
            },
          }}
        />
      </WFacts>
      {available && !error && amount > 0 && amount >= available.cash ? (
        <WWarningBox marginTop={12} text={t('stock.rodizo_withdraw_input.warning')} />
      ) : null}
    </KeypadEntry>
  );
};
