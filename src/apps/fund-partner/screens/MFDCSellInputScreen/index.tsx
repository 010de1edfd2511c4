import { useState } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import {
  groupedUnits,
  partOf,
  getDCUserFundPortfolio,
  getMFFund,
  sellableUnits,
  unitsAfter,
} from '@/core/funds';
import { useFocusedRead } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { formatNumber } from '@/core/utils';
import { Box, MFPercentSuggestionBar, RichText, WAmountInputScreenTemplate, WWarningBox } from '@/libs/ui';
import { PartnerFundBrief } from '../../components/PartnerFundBrief';
import { isAllOrNothing, sellProblem } from '../../logic/amounts';

const ID = 'mf_dc_sell_input_screen';

interface Configuration {
  /** By fund. */
  remaining_config?: Partial<Record<string, { min_remaining?: number }>>;
}

/** The fund, and what the customer can sell of it. */
const readHeld = async (id: string) => {
  const [fund, holding] = await Promise.all([getMFFund(id), getDCUserFundPortfolio(id)]);
  if (!fund || holding === undefined) return undefined;
  return { fund, available: sellableUnits(holding?.available_quantity ?? 0) };
};

/** How many units of a fund at the partner the customer wants to sell. */
export const MFDCSellInputScreen = () => {
  const { t } = useTranslation();
  const { fundId } = useRouteParams('MFDCSellInputScreen');
  const logEvent = useLogEvent();
  const [{ text, percent }, type] = useState<{ text: string; percent?: number }>({ text: '' });
  const { data, state, retry } = useFocusedRead(() => readHeld(fundId));
  const { data: configuration } = useQueryDocument<Configuration>(DocumentPath.mf_dc_config);
  const { fund, available = 0 } = data ?? {};
  const minSell = fund?.min_sell ?? 0;
  const minRemaining = configuration?.remaining_config?.[fund?.code ?? '']?.min_remaining ?? 0;
  const limits = { available, minSell, minRemaining };

  const isWhole = isAllOrNothing(limits);
  const typed = isWhole ? available.toFixed(2) : text;
  const units = Number(typed);
  const problem = data && sellProblem(units, limits);
  const errors = {
    min: t('mf_dc_order.error_min_units', { least: formatNumber(minSell) }),
    max: t('mf_dc_order.error_max_units'),
    remaining: t('mf_sell_input.error_remaining_amount', { minRemaining }),
  };

  const allOrNothing = isWhole
    ? t('mf_dc_order.all_or_nothing', { least: formatNumber(minSell) })
    : undefined;
  const notice =
    available > 0 && available < minRemaining
      ? t('mf_sell_input.warning_remaining', { minRemaining })
      : allOrNothing;

  const goOn = () => {
    logEvent('mf_sell_next', {
      asset_code: fund?.code ?? '',
      product_type: 'mf',
      partner: 'dc',
      quantity: units,
    });
    navigate('MFDCSellConfirmScreen', { accountId: fundId, amount: units, percent });
  };

  return (
    <WAmountInputScreenTemplate
      title={t('mf_dc_order.sell_title')}
      amount={groupedUnits(typed)}
      inputLabel={t('mf_dc_order.sell_label')}
      inputPlaceholder={t('mf_dc_order.placeholder', { least: formatNumber(minSell) })}
      error={problem && errors[problem]}
      integerOnly={false}
      isFixed={isWhole}
      showSuggestions={false}
      aboveInput={<PartnerFundBrief fund={fund} state={state} onRetry={retry} testIDScreen={ID} />}
      belowInput={
        data ? (
          <Box marginTop={12} gap={12}>
            <RichText
              text="mf_dc_order.available"
              values={{ units: formatNumber(available) }}
              color={themeColors.text70}
            />
            {isWhole ? null : (
              <MFPercentSuggestionBar
                onPress={(part) => type({ text: partOf(available, part), percent: part })}
              />
            )}
            {notice ? <WWarningBox text={notice} /> : null}
          </Box>
        ) : null
      }
      onKeyPress={(key) => type((before) => ({ text: unitsAfter(before.text, key) }))}
      submitDisabled={!data || units <= 0 || !!problem}
      onSubmitPress={goOn}
      testIDScreen={ID}
    />
  );
};
