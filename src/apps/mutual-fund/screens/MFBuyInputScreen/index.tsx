import { useState } from 'react';
import {
  MF_BUY_DEFAULT_MAX_AMOUNT,
  MF_BUY_DEFAULT_MIN_AMOUNT,
  MF_BUY_INITIAL_SUGGESTIONS,
} from '@/core/funds';
import { useWQuery } from '@/core/graphql';
import { navigate, useRouteParams } from '@/core/navigation';
import { useAppDispatch } from '@/core/state';
import { updateMFBuyInfo } from '@/core/state/slices/home';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { formatNumber, inDong, readStateOf } from '@/core/utils';
import { amountAfterKey, WAmountInputScreenTemplate } from '@/libs/ui';
import { GET_MF_BUY_DETAIL } from '../../api/funds';
import { WMFInputAssetBrief } from '../../components/WMFInputAssetBrief';

const ID = 'mf_buy_input_screen';

/** How much the customer wants to put into a fund. */
export const MFBuyInputScreen = () => {
  const { t } = useTranslation();
  const { id = '' } = useRouteParams('MFBuyInputScreen') ?? {};
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const [amount, setAmount] = useState(0);
  const { data, loading, refetch } = useWQuery(GET_MF_BUY_DETAIL, { variables: { id } });
  const fund = data?.mutual_fund_asset;

  const errorOf = () => {
    if (amount > 0 && amount < MF_BUY_DEFAULT_MIN_AMOUNT)
      return t('mf_buy_input.error_min_amount', { minAmount: inDong(MF_BUY_DEFAULT_MIN_AMOUNT) });
    if (amount > MF_BUY_DEFAULT_MAX_AMOUNT)
      return t('mf_buy_input.error_max_amount', { maxAmount: inDong(MF_BUY_DEFAULT_MAX_AMOUNT) });
    return undefined;
  };
  const error = errorOf();

  const goOn = () => {
    if (!fund) return;
    const { code, name } = fund;
    logEvent('input_amount', {
      product_type: 'mf',
      product_code: code,
      product_id: fund.id,
      product_name: name,
      amount,
      partner: 'mavelo',
    });
    dispatch(updateMFBuyInfo({ id: fund.id ?? '', code: code ?? '', amount }));
    navigate('MFBuyConfirmScreen', { id, amount });
  };

  return (
    <WAmountInputScreenTemplate
      title={t('mf_buy_input.title')}
      amount={amount ? formatNumber(amount) : ''}
      inputLabel={t('mf_buy_input.input_label')}
      inputPlaceholder={t('mf_buy_input.input_placeholder', { minAmount: inDong(MF_BUY_DEFAULT_MIN_AMOUNT) })}
      error={error}
      aboveInput={
        <WMFInputAssetBrief
          mf={fund}
          state={readStateOf(fund, loading)}
          onRetry={refetch}
          testIDScreen={ID}
        />
      }
      showSuggestions
      initialSuggestions={MF_BUY_INITIAL_SUGGESTIONS}
      suggestionMin={MF_BUY_DEFAULT_MIN_AMOUNT}
      suggestionMax={MF_BUY_DEFAULT_MAX_AMOUNT}
      onSuggestionPress={setAmount}
      onKeyPress={(key) => setAmount((typed) => amountAfterKey(typed, key))}
      submitDisabled={!fund || amount <= 0 || !!error}
      onSubmitPress={goOn}
      testIDScreen={ID}
    />
  );
};
