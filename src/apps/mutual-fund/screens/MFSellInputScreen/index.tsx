import { useState } from 'react';
import { groupedUnits, partOf, sellableUnits, unitsAfter } from '@/core/funds';
import { useWQuery } from '@/core/graphql';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatNumber, readStateOf } from '@/core/utils';
import { Box, MFPercentSuggestionBar, RichText, WAmountInputScreenTemplate } from '@/libs/ui';
import { GET_MF_TO_SELL } from '../../api/accounts';
import { WMFInputAssetBrief } from '../../components/WMFInputAssetBrief';

const ID = 'mf_sell_input_screen';

/** How many units the customer wants to sell. */
export const MFSellInputScreen = () => {
  const { t } = useTranslation();
  const { accountId } = useRouteParams('MFSellInputScreen');
  const logEvent = useLogEvent();
  const [{ typed, percent }, type] = useState<{ typed: string; percent?: number }>({ typed: '' });
  const { data, loading, refetch } = useWQuery(GET_MF_TO_SELL, { variables: { id: accountId } });
  const account = data?.mutual_fund_account;
  const held = sellableUnits(account?.total_units ?? 0);
  const least = account?.asset?.min_sell_units ?? 0;
  const minAmount = formatNumber(least, { decimalCount: 2 });
  const units = Number(typed);

  const errorOf = () => {
    if (!account || !units) return undefined;
    if (units > held) return t('mf_sell_input.error_max_amount');
    return units < least ? t('mf_sell_input.error_min_amount', { minAmount }) : undefined;
  };
  const error = errorOf();

  const goOn = () => {
    logEvent('mf_sell_next', {
      asset_code: account?.asset?.code ?? '',
      product_type: 'mf',
      partner: 'mavelo',
      quantity: units,
    });
    navigate('MFSellConfirmScreen', { accountId, amount: units, percent });
  };

  return (
    <WAmountInputScreenTemplate
      title={t('mf_sell_input.title')}
      amount={groupedUnits(typed)}
      inputLabel={t('mf_sell_input.input_label')}
      inputPlaceholder={account ? t('mf_sell_input.input_placeholder', { minAmount }) : undefined}
      error={error}
      integerOnly={false}
      showSuggestions={false}
      aboveInput={
        <WMFInputAssetBrief
          mf={account?.asset}
          state={readStateOf(account, loading)}
          onRetry={refetch}
          testIDScreen={ID}
        />
      }
      belowInput={
        account ? (
          <>
            <Box marginVertical={12}>
              <RichText
                text="mf_sell_input.max_amount"
                values={{ maxAmount: formatNumber(held) }}
                color={themeColors.text70}
              />
            </Box>
            <MFPercentSuggestionBar onPress={(part) => type({ typed: partOf(held, part), percent: part })} />
          </>
        ) : null
      }
      onKeyPress={(key) => type((before) => ({ typed: unitsAfter(before.typed, key) }))}
      submitDisabled={!account || units <= 0 || !!error}
      onSubmitPress={goOn}
      testIDScreen={ID}
    />
  );
};
