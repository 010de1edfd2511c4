import { useCallback, useRef } from 'react';
import { useMissing, useRefreshing, useVisits } from '@/core/hooks';
import { answerInTime, useLatest } from '@/core/utils';
import { calculateTotalValues } from '../../logic/totals';
import { useAccountOptions, useStockAccounts } from '../../logic/useStockAccounts';
import { useBrokerFigures, useOwnFigures, usePartnerFigures } from './accountFigures';

/** All accounts of the customer, read on each visit. What can't be read stays as it was. */
export const usePortfolio = () => {
  const accounts = useStockAccounts();
  const { isOwnAccessible, isOwnActive, isPartnerAccessible, isPartnerLinked } = accounts;
  const own = useOwnFigures(isOwnActive);
  const partner = usePartnerFigures();
  const broker = useBrokerFigures();
  const isReading = useRef(false);

  const latest = useLatest(async () => {
    if (isReading.current) return;
    isReading.current = true;
    if (!isOwnAccessible) void own.holdings.fetchWatchListData();
    const readFirms = () =>
      Promise.all([
        isOwnAccessible && own.read(),
        isPartnerAccessible && partner.read(),
        !broker.isOff && broker.read(),
      ]);
    await answerInTime(readFirms);
    isReading.current = false;
  });
  const readAll = useCallback(() => latest.current(), [latest]);
  useVisits(readAll);
  const { refreshing, handleRefreshing: refresh } = useRefreshing({ onRefreshing: readAll });

  const lacksOwn = isOwnAccessible && !own.isComplete;
  const lacksPartner = isPartnerAccessible && !partner.isComplete;
  const readMissing = () =>
    Promise.all([
      // They need no account.
      !isOwnAccessible && own.watchListState !== 'read' && own.holdings.fetchWatchListData(),
      lacksOwn && own.readMissing(),
      lacksPartner && partner.read(),
      !broker.isComplete && broker.read(),
    ]);
  useMissing(lacksOwn || lacksPartner || !broker.isComplete, readMissing);
  const { refreshing: isRetrying, handleRefreshing: retry } = useRefreshing({
    onRefreshing: () => answerInTime(readMissing),
  });

  const { balance } = own.balance;
  const ownState = isOwnAccessible ? own.balanceState : 'read';
  const partnerState = isPartnerAccessible ? partner.state : 'read';
  const isAwaited = [ownState, partnerState].includes('loading');
  const isAnythingRead = own.balance.isRead || partner.isRead;
  const totals = calculateTotalValues(
    partner.totalOverview,
    isOwnActive
      ? {
          balance: balance.total_account_balance,
          growth: balance.growth_amount,
          marketValue: own.holdings.marketValue,
        }
      : undefined,
  );
  const isWithoutPartner = partnerState === 'failed' || (isPartnerLinked && !partner.isRead);
  return {
    accounts,
    own,
    partner,
    broker,
    options: useAccountOptions(accounts, partner.listAccount),
    /** Missing until all accounts that count have been waited for. */
    totals: isAwaited || !isAnythingRead ? undefined : totals,
    /** What can't be read: the totals leave it out. */
    without: { own: ownState === 'failed', partner: isWithoutPartner },
    refreshing: refreshing || isRetrying,
    refresh,
    /** Asks again for what is missing. */
    retry,
  };
};

export type Portfolio = ReturnType<typeof usePortfolio>;
