import { useState } from 'react';
import { getMFFund, MF_BUY_DEFAULT_MIN_AMOUNT, MF_BUY_INITIAL_SUGGESTIONS } from '@/core/funds';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { formatNumber, inDong } from '@/core/utils';
import { amountAfterKey, WAmountInputScreenTemplate } from '@/libs/ui';
import { PartnerFundBrief } from '../../components/PartnerFundBrief';
import { MAX_AMOUNT } from '../../logic/amounts';

const ID = 'mf_dc_buy_input_screen';

/** How much the customer wants to put into a fund at the partner. */
export const MFDCBuyInputScreen = () => {
  const { t } = useTranslation();
  const { id } = useRouteParams('MFDCBuyInputScreen');
  const logEvent = useLogEvent();
  const [amount, setAmount] = useState(0);
  const { data: fund, state, retry } = useFocusedRead(() => getMFFund(id));
  const least = fund?.min_lump_sum_amount || MF_BUY_DEFAULT_MIN_AMOUNT;

  const errorOf = () => {
    if (amount > 0 && amount < least) return t('mf_dc_order.error_min_amount', { minAmount: inDong(least) });
    if (amount > MAX_AMOUNT) return t('mf_buy_input.dc_error_max_amount', { maxAmount: inDong(MAX_AMOUNT) });
    return undefined;
  };
  const error = errorOf();

  const goOn = () => {
    if (!fund) return;
    logEvent('input_amount', {
      product_type: 'mf',
      product_code: fund.code,
      product_id: fund.id,
      product_name: fund.name,
      amount,
      partner: 'dc',
    });
    navigate('MFDCBuyConfirmScreen', { id, amount });
  };

  return (
    <WAmountInputScreenTemplate
      title={t('mf_dc_order.buy_title')}
      amount={amount ? formatNumber(amount) : ''}
      inputLabel={t('mf_dc_order.buy_label')}
      inputPlaceholder={t('mf_dc_order.placeholder', { least: inDong(least) })}
      error={error}
      aboveInput={<PartnerFundBrief fund={fund} state={state} onRetry={retry} testIDScreen={ID} />}
      showSuggestions
      initialSuggestions={MF_BUY_INITIAL_SUGGESTIONS}
      suggestionMin={least}
      suggestionMax={MAX_AMOUNT}
      onSuggestionPress={setAmount}
      onKeyPress={(key) => setAmount((typed) => amountAfterKey(typed, key))}
      submitDisabled={!fund || amount <= 0 || !!error}
      onSubmitPress={goOn}
      testIDScreen={ID}
    />
  );
};
