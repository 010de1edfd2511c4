import { useCallback, useState } from 'react';
import { STPriceAlert } from '@/assets/icons/STPriceAlert';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import { useVisits } from '@/core/hooks';
import { formatStockPrice, type FrsHolding } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Center, STGoToSettingsAlert, STText, TouchArea } from '@/libs/ui';
import { getPriceAlertSuggestion, type SuggestionLevels } from '../../logic/suggestion';
import { usePriceAlertLogic } from '../../logic/usePriceAlertLogic';
import { STReachLimitedCreatePriceAlert } from './STReachLimitedCreatePriceAlert';

export interface STPriceAlertSuggestionProps {
  code: string;
  stockInfo?: { id?: string | null };
  frsPortfolio: readonly FrsHolding[];
}

/** Whether the stock is known to have no alert yet. */
const useHasNoAlert = (stockAssetId?: string | null) => {
  const logic = usePriceAlertLogic();
  const { getPriceAlertIds, getTotalPriceAlert, hasPriceAlert } = logic;
  const [isKnown, setIsKnown] = useState(false);
  const read = useCallback(() => {
    if (!stockAssetId) return;
    void getTotalPriceAlert();
    void getPriceAlertIds({ variables: { stockAssetId } }).then(({ error }) => setIsKnown(!error));
  }, [stockAssetId, getPriceAlertIds, getTotalPriceAlert]);
  useVisits(read);
  return { ...logic, hasNoAlert: isKnown && !hasPriceAlert };
};

/** Offers an alert at the next gain or loss of the shares that the customer holds. */
export const STPriceAlertSuggestion = ({ code, stockInfo, frsPortfolio }: STPriceAlertSuggestionProps) => {
  const { t } = useTranslation();
  const logic = useHasNoAlert(stockInfo?.id);
  const { data: levels } = useQueryDocument<SuggestionLevels>(DocumentPath.stock_price_alert_growth_range);
  const holding = frsPortfolio.find((one) => one.code === code && (one.quantity ?? 0) > 0);
  const suggestion = getPriceAlertSuggestion(holding, levels);
  if (!suggestion || !logic.hasNoAlert) return null;
  const { suggestionGrowth, suggestionPrice } = suggestion;
  const price = formatStockPrice(suggestionPrice);
  const isProfit = suggestionGrowth > 0;
  return (
    <>
      <TouchArea
        accessibilityLabel="price-alert-suggestion-box"
        flexDirection="row"
        alignItems="center"
        gap={12}
        padding={12}
        marginTop={16}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
        onPress={() =>
          void logic.handleCreatePriceSuggestion({
            kind: isProfit ? 'riseAbove' : 'dropBelow',
            suggestionPrice: price.replaceAll(',', ''),
            code,
            holding,
          })
        }
      >
        <Center width={36} height={36} borderRadius={18} backgroundColor={themeColors.background700}>
          <STPriceAlert width={20} height={20} fill={themeColors.primary100} />
        </Center>
        <STText flex={1}>
          {t(`stock.stock_price_alert.${isProfit ? 'profit' : 'loss'}_at_suggestion_content`, {
            suggestionPrice: price,
            suggestionGrowth: Math.abs(suggestionGrowth),
          })}
          <STText semiBold color={themeColors.primary100}>
            {t('stock.stock_price_alert.create_price_now_label')}
          </STText>
        </STText>
      </TouchArea>
      <STReachLimitedCreatePriceAlert
        visible={logic.popup === 'limit'}
        onClose={logic.close}
        onPressButton={logic.onGoToListOfAllPriceAlertsPage}
      />
      <STGoToSettingsAlert visible={logic.popup === 'settings'} onClose={logic.close} />
    </>
  );
};
