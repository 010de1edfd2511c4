import { useCallback, useRef, useState } from 'react';
import { useRefreshing, useVisits } from '@/core/hooks';
import {
  useFRSAccountBalance,
  useFRSOrderMSAssets,
  useFRSProportion,
  useRodizoAssets,
  useStockAccountStatus,
  useTerminationReports,
} from '@/core/stock';
import { store } from '@/core/state';
import { useLatest, type ReadState } from '@/core/utils';
import { calculateTotalValues } from '../../logic/totals';
import { useAccountOptions, useStockAccounts } from '../../logic/useStockAccounts';

const useOwnAccount = () => {
  const balance = useFRSAccountBalance();
  const holdings = useFRSProportion();
  const assets = useFRSOrderMSAssets();
  const { getTerminationReports, terminationReports } = useTerminationReports();
  const { fetchFRS } = useStockAccountStatus();
  /** Without an answer nobody knows whether there is an account. */
  const [state, setState] = useState<ReadState>('loading');
  const readStatus = async () => {
    const { error } = await fetchFRS();
    setState((before) => (error && before !== 'read' ? 'failed' : 'read'));
  };
  const reads = [
    readStatus,
    balance.fetchData,
    holdings.fetchData,
    assets.fetchData,
    () => getTerminationReports(),
  ];
  return {
    state,
    balance,
    holdings,
    assets,
    terminationReports,
    read: () => Promise.all(reads.map((one) => one())),
  };
};

/** All accounts of the customer, read on each visit. What can't be read stays as it was. */
export const usePortfolio = () => {
  const accounts = useStockAccounts();
  const own = useOwnAccount();
  const partner = useRodizoAssets();
  const { fetchRodizo, fetchWS } = useStockAccountStatus();
  const [round, setRound] = useState(0);
  const isReading = useRef(false);

  const readPartner = async () => {
    await fetchRodizo();
    const { custody_code, status, tokenExpired } = store.getState().stock.rodizoAccount ?? {};
    if (status === 'APPROVED' && custody_code && !tokenExpired) await partner.fetchData();
  };
  const latest = useLatest(async () => {
    if (isReading.current) return;
    isReading.current = true;
    setRound((last) => last + 1);
    if (!accounts.isOwnAccessible) void own.holdings.fetchWatchListData();
    await Promise.all([
      accounts.isOwnAccessible && own.read(),
      accounts.isPartnerAccessible && readPartner(),
      !store.getState().stock.disabledStockFeatures.disableACBS && fetchWS(),
    ]);
    isReading.current = false;
  });
  const readAll = useCallback(() => latest.current(), [latest]);
  useVisits(readAll);
  const { refreshing, handleRefreshing: refresh } = useRefreshing({ onRefreshing: readAll });

  const { isOwnActive, isPartnerLinked } = accounts;
  /** Its first answer is still to come: on the screen's first frame nothing has been asked yet. */
  const isAwaited = (read: { isRead: boolean; loading: boolean }) =>
    !read.isRead && (read.loading || round === 0);
  const options = useAccountOptions(accounts, partner.listAccount);

  const { balance, isRead: isBalanceRead } = own.balance;
  // As long as nobody has told whether there is an account, there may be one.
  const isOwnKnown = accounts.hasOwn || !accounts.isOwnAccessible || own.state === 'read';
  const mayLackPartner = accounts.isPartnerAccessible && !accounts.isPartnerKnown;
  const lacksPartner = isPartnerLinked && !partner.isRead;
  const isKnown =
    isOwnKnown &&
    (!isOwnActive || isBalanceRead) &&
    (!lacksPartner || accounts.needsPartnerLogin || partner.isError);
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
  return {
    accounts,
    own: { ...own, isBalanceAwaited: isAwaited(own.balance), areHoldingsAwaited: isAwaited(own.holdings) },
    partner,
    options,
    /** Missing until all accounts that count are known. */
    totals: isKnown ? totals : undefined,
    /** The accounts at the partner can't be read: the totals leave them out. */
    isWithoutPartner: isKnown && (lacksPartner || mayLackPartner),
    round,
    refreshing,
    refresh,
  };
};

export type Portfolio = ReturnType<typeof usePortfolio>;
