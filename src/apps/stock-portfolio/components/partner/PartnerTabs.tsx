import { useCallback, useEffect } from 'react';
import {
  PIE_CHART_DEFAULT_DATA,
  RodizoPortfolioTabIndex,
  RodizoSubAccountType,
  StockAccount,
} from '@/core/constants/stock';
import {
  formatDataToPiceChartFRS,
  useRodizoAccount,
  useRodizoPortfolio,
  type PartnerStock,
  type PartnerSubAccountDetail,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { STHeaderSection, WListState } from '@/libs/ui';
import { useTabRead } from '../../logic/useTabRead';
import { TabScroll } from '../frame/TabScroll';
import { STPortfolioMyStock } from '../holdings/STPortfolioMyStock';
import { AssetsPlaceholder, ProportionPlaceholder } from '../placeholders';
import { STPortfolioPieChart } from '../proportion/STPortfolioPieChart';
import { STTotalAssetsCard } from '../STTotalAssetsCard';
import { PartnerMoneyMenu } from './PartnerMoneyMenu';
import { STCollapsibleMoneyList } from './STCollapsibleMoneyList';
import { STRodizoPortfolioMarginLoan } from './STRodizoPortfolioMarginLoan';

/** The money, shares and debts of a sub-account. */
const STRodizoPortfolioAsset = ({ account }: { account: PartnerSubAccountDetail }) => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_rodizo_totalassets'), [logEvent]);
  const { t } = useTranslation();
  return (
    <>
      <STTotalAssetsCard totalBalance={account.total_asset} growthValue={account.gain_loss_value} />
      <PartnerMoneyMenu account={account} />
      <STHeaderSection title={t('stock.portfolio_asset_tab.detail')} />
      <STCollapsibleMoneyList
        mainLabel="stock.portfolio_asset_tab.money_label"
        mainValue={account.total_money}
        subData={[
          { label: 'stock.portfolio_asset_tab.balance_label', value: account.cash },
          { label: 'stock.portfolio_asset_tab.pending_sell_label', value: account.pending_receive_value },
          { label: 'stock.portfolio_asset_tab.pending_buy_label', value: account.pending_match_value },
          { label: 'stock.portfolio_asset_tab.blocked_label', value: account.blocked_value },
          { label: 'stock.portfolio_asset_tab.dividend_label', value: account.dividend_value },
          { label: 'stock.portfolio_asset_tab.cash_advanced_label', value: account.cash_advanced },
          { label: 'stock.portfolio_asset_tab.buying_power_label', value: account.buying_power },
        ]}
      />
      <STCollapsibleMoneyList
        mainLabel="stock.portfolio_asset_tab.stock_label"
        mainValue={account.market_value}
      />
      <STCollapsibleMoneyList
        mainLabel="stock.portfolio_asset_tab.debts_label"
        mainValue={account.total_loan}
        subData={[
          { label: 'stock.portfolio_asset_tab.custody_fee_label', value: account.custody_fee },
          { label: 'stock.portfolio_asset_tab.other_fee', value: account.other_fee },
          ...(account.sub_account_type === RodizoSubAccountType.MG ? loansOf(account) : []),
        ]}
      />
    </>
  );
};

const loansOf = ({ loan_inday, margin_debt }: PartnerSubAccountDetail) =>
  [
    { label: 'stock.portfolio_asset_tab.in_day_debt', value: loan_inday },
    { label: 'stock.portfolio_asset_tab.principle_debt_label', value: margin_debt },
  ] as const;

interface SharesProps {
  accountId: string;
  /** Missing while only the shares are read. */
  account?: PartnerSubAccountDetail;
  stocks: readonly PartnerStock[];
}

/** What a sub-account holds, and how it is divided. */
const STRodizoPortfolioProportion = ({ accountId, account, stocks }: SharesProps) => {
  const logEvent = useLogEvent();
  useEffect(() => logEvent('stock_visit_portfolio_rodizo_stockholdings'), [logEvent]);
  const shares = stocks.map(({ code, price_data, proportion }) => ({
    code: code ?? '',
    amount: price_data.total_current_value ?? 0,
    percentage: proportion.percentage,
  }));
  const slices = formatDataToPiceChartFRS(shares, StockAccount.RODIZO);
  return (
    <>
      {stocks.length > 0 && (
        <STPortfolioPieChart
          data={slices.length ? slices : PIE_CHART_DEFAULT_DATA}
          growthAmount={account?.gain_loss_value}
          growthRate={account?.gain_loss_percent}
          marketValue={account ? account.market_value : shares.reduce((sum, { amount }) => sum + amount, 0)}
        />
      )}
      <STPortfolioMyStock stocks={stocks} type={StockAccount.RODIZO} subAccountNo={accountId} />
    </>
  );
};

/** The tabs of a sub-account at the partner. */
export const PartnerTabs = ({ accountId, tab }: { accountId: string; tab: number }) => {
  const { t } = useTranslation();
  const { account, fetchData: readAccount } = useRodizoAccount();
  const { myStocks, state: stocksState, fetchData: readStocks } = useRodizoPortfolio();
  const fetchData = useCallback(
    () => Promise.all([readAccount(accountId), readStocks(accountId)]),
    [accountId, readAccount, readStocks],
  );
  const isShares = tab === RodizoPortfolioTabIndex.proportion;
  const areSharesRead = stocksState === 'read';
  const { state, retry, refresh } = useTabRead({
    isRead: !!account && (areSharesRead || !isShares),
    fetchData,
  });
  if (tab === RodizoPortfolioTabIndex.marginLoan)
    return <STRodizoPortfolioMarginLoan accountNo={accountId} />;
  return (
    <TabScroll {...refresh}>
      {isShares && areSharesRead ? (
        <STRodizoPortfolioProportion accountId={accountId} account={account} stocks={myStocks} />
      ) : !isShares && account ? (
        <STRodizoPortfolioAsset account={account} />
      ) : (
        <WListState
          state={state}
          what={t('stock.portfolio_asset_tab.assets')}
          placeholder={isShares ? <ProportionPlaceholder /> : <AssetsPlaceholder />}
          onRetry={retry}
          testIDScreen="STPortfolioDetailScreen"
        />
      )}
    </TabScroll>
  );
};
