import { useCallback, useEffect } from 'react';
import { StockAccount } from '@/core/constants/stock';
import { useMissing } from '@/core/hooks';
import { useRodizoAccount, useRodizoPortfolio } from '@/core/stock';
import { STPortfolioTabView } from './STPortfolioTabView';

interface PartnerTabViewProps {
  accountId: string;
  /** Each new value has the account read anew. */
  round: number;
}

/** A sub-account at the partner, read when it shows. */
export const PartnerTabView = ({ accountId, round }: PartnerTabViewProps) => {
  const { account, state, fetchData: readAccount } = useRodizoAccount();
  const stocks = useRodizoPortfolio();
  const { fetchData: readStocks } = stocks;
  const read = useCallback(
    () => Promise.all([readAccount(accountId), readStocks(accountId)]),
    [accountId, readAccount, readStocks],
  );
  useEffect(() => void read(), [round, read]);
  useMissing(!account || stocks.state !== 'read', read);
  return (
    <STPortfolioTabView
      type={StockAccount.RODIZO}
      tabId={accountId}
      loading={state === 'loading'}
      total={account?.total_asset}
      cashValue={account?.cash}
      pendingValue={account?.pending_match_value}
      stockValue={account?.market_value}
      growValue={account?.gain_loss_value}
      stocks={stocks.myStocks}
      stocksState={stocks.state}
      onRetry={() => void readStocks(accountId)}
    />
  );
};
