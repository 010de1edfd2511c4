/*
 * Fills the tab that shows how the own account is divided. One read of the holdings drives the
 * whole view: useTabRead turns it into the state and retry of the placeholder and into the props
 * of the scrolling frame. Once the state is 'read', a customer with no stocks whose conversion
 * requests are all done sees the completion view. Otherwise the transfer notice, the ring and the
 * list of stocks stand together, each with its own condition.
 */
import { useEffect } from 'react';
import { DocumentPath, useSubscriberDocument } from '@/core/cloud';
import { PIE_CHART_DEFAULT_DATA, StockAccount } from '@/core/constants/stock';
import { useAppSelector } from '@/core/state';
import {
  formatDataToPiceChartFRS,
  isAccountThere,
  ownAccountOf,
  useFRSProportion,
  type FrsProportion,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { STWarningBox, WListState } from '@/libs/ui';
import { useTabRead } from '../../logic/useTabRead';
import { TabScroll } from '../frame/TabScroll';
import { STPortfolioMyStock } from '../holdings/STPortfolioMyStock';
import { ProportionPlaceholder } from '../placeholders';
import { STCompletedConversionView } from './STCompletedConversionView';
import { STPortfolioPieChart } from './STPortfolioPieChart';
import { useIsConverted } from './useIsConverted';

const slicesOf = (proportion: readonly FrsProportion[]) => {
  // Missing fields become '' or 0 here, so the formatter gets a text and two numbers for each
  // stock.
  const shares = proportion.map(({ code, percentage, amount }) => ({
    code: code ?? '',
    percentage: percentage ?? 0,
    amount: amount ?? 0,
  }));
  const slices = formatDataToPiceChartFRS(shares);
  // Stocks can be held while the formatter still yields no slice; the default data then keeps the
  // chart from getting an empty list.
  return slices.length ? slices : PIE_CHART_DEFAULT_DATA;
};

/** Assets can be moved to the partner. */
const TransferNotice = () => {
  const { t } = useTranslation();
  const { data } = useSubscriberDocument<{ transfer_assets_warning: { show: boolean } }>(
    DocumentPath.stock_fractional_share_config,
  );
  const hasAccount = useAppSelector(({ stock }) => isAccountThere(ownAccountOf(stock)));
  const isOff = useAppSelector(({ stock }) => stock.disabledStockFeatures.disableFRSConversion);
  // This return has to stay below the hooks, since React needs them in the same order on each
  // render. The notice needs all three: the config's show flag, an own account, and a conversion
  // that is not disabled.
  if (!data.transfer_assets_warning?.show || !hasAccount || isOff) return null;
  return (
    <STWarningBox
      title={t('stock.transfer_warning_card.transfer_assets')}
      content={t('stock.transfer_warning_card.transfer_assets_description')}
    />
  );
};

/** What the own account holds, and how it is divided. */
export const STFRSPortfolioProportion = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const holdings = useFRSProportion();
  const { state, retry, refresh } = useTabRead(holdings);
  const isConverted = useIsConverted();
  const isUnsupported = useAppSelector(({ stock }) => stock.disabledStockFeatures.displayWarningNotSupport);
  useEffect(() => logEvent('stock_visit_portfolio_frs_stockholdings'), [logEvent]);

  const { myStocks, growthAmount, growthRate, marketValue } = holdings;
  // Stocks outweigh a finished conversion: whoever still holds some sees them even when
  // isConverted is true. With no stocks and no finished conversion, the ring is left out but the
  // list still renders, with an empty array.
  const hasStocks = myStocks.length > 0;
  return (
    <TabScroll {...refresh}>
      {state !== 'read' ? (
        <WListState
          state={state}
          what={t('stock.portfolio_asset_tab.assets')}
          placeholder={<ProportionPlaceholder />}
          onRetry={retry}
          testIDScreen="STPortfolioDetailScreen"
        />
      ) : isConverted && !hasStocks ? (
        <STCompletedConversionView />
      ) : (
        <>
          <TransferNotice />
          {hasStocks && (
            <STPortfolioPieChart
              data={slicesOf(holdings.proportion)}
              growthAmount={growthAmount}
              growthRate={growthRate}
              marketValue={marketValue}
            />
          )}
          {hasStocks && isUnsupported && (
            <STWarningBox content={t('stock.homepage.stock_only_support_on_android')} />
          )}
          <STPortfolioMyStock stocks={myStocks} type={StockAccount.FRS} />
        </>
      )}
    </TabScroll>
  );
};
