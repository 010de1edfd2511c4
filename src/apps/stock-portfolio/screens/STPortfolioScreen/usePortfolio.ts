import { useCallback, useRef, useState } from 'react';
import { useMissing, useRefreshing, useVisits } from '@/core/hooks';
import { EndPointContext, isSilent } from '@/core/graphql';
import {
  brokerAccountOf,
  isAccountOpen,
  ownAccountOf,
  partnerAccountOf,
  stateOfView,
  useFRSAccountBalance,
  useFRSOrderMSAssets,
  useFRSProportion,
  useRodizoAssets,
  useStockAccountStatus,
  useTerminationReports,
  useWSAssets,
  type AccountState,
} from '@/core/stock';
import { store, useAppSelector } from '@/core/state';
import { answerInTime, useLatest, type ReadState } from '@/core/utils';
import { calculateTotalValues } from '../../logic/totals';
import { useFirm } from '../../logic/useFirm';
import { useAccountOptions, useStockAccounts } from '../../logic/useStockAccounts';

type Figures = Parameters<typeof stateOfView>[0];

/** How far an account is known: whether there is one, and the figures of one that counts. */
const stateOfAccount = (account: AccountState, isSilent: boolean, figures?: Figures): ReadState => {
  if (account !== 'unknown' && !figures) return 'read';
  return stateOfView({ isRead: !!figures?.isRead, isError: isSilent || !!figures?.isError });
};

const useOwnAccount = (isActive: boolean) => {
  const { fetchFRS } = useStockAccountStatus();
  const account = useAppSelector(({ stock }) => ownAccountOf(stock));
  const { isSilent: isFirmSilent, reach } = useFirm(account, fetchFRS);
  const balance = useFRSAccountBalance();
  const holdings = useFRSProportion();
  const assets = useFRSOrderMSAssets();
  const { getTerminationReports, terminationReports } = useTerminationReports();
  const figures = [balance, holdings, assets];
  const stateOf = (read?: Figures) => stateOfAccount(account, isFirmSilent, read);
  const read = async () => {
    const answer = reach();
    const isFirst = !balance.isRead && !isSilent(EndPointContext.FRSStock);
    if (isFirst || (await answer))
      await Promise.all([answer, getTerminationReports(), ...figures.map(({ fetchData }) => fetchData())]);
  };
  const readMissing = async () => {
    if (!(await reach())) return;
    const isReady = ownAccountOf(store.getState().stock) === 'ready';
    const missing = isReady ? figures.filter(({ isRead }) => !isRead) : [];
    await Promise.all([
      getTerminationReports(),
      holdings.watchListState !== 'read' && holdings.fetchWatchListData(),
      ...missing.map(({ fetchData }) => fetchData()),
    ]);
  };
  const isKnown = account !== 'unknown' && (!isActive || figures.every(({ isRead }) => isRead));
  return {
    /** Whether there is an account. */
    state: stateOf(),
    balanceState: stateOf(isActive ? balance : undefined),
    holdingsState: stateOf(isActive ? holdings : undefined),
    /** The same server keeps them. */
    watchListState:
      isFirmSilent && holdings.watchListState === 'loading' ? 'failed' : holdings.watchListState,
    isComplete: isKnown && holdings.watchListState === 'read',
    balance,
    holdings,
    assets,
    terminationReports,
    read,
    readMissing,
  };
};

const usePartnerAccount = () => {
  const { fetchRodizo } = useStockAccountStatus();
  const account = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const { isSilent: isFirmSilent, reach } = useFirm(account, fetchRodizo);
  const assets = useRodizoAssets();
  /** Counts when the firm was there to be asked for more. */
  const [round, setRound] = useState(0);
  const read = async () => {
    if (!(await reach())) return;
    setRound((last) => last + 1);
    if (partnerAccountOf(store.getState().stock) === 'ready') await assets.fetchData();
  };
  const figures = account === 'ready' ? assets : undefined;
  return {
    ...assets,
    state: stateOfAccount(account, isFirmSilent, figures),
    isComplete: account !== 'unknown' && (!figures || figures.isRead),
    round,
    read,
  };
};

const useBrokerAccount = () => {
  const { fetchWS } = useStockAccountStatus();
  const isOff = useAppSelector(({ stock }) => !!stock.disabledStockFeatures.disableACBS);
  const account = useAppSelector(({ stock }) => brokerAccountOf(stock));
  const { isSilent: isFirmSilent, reach } = useFirm(account, fetchWS);
  const { isRead, totalAmount, fetchData } = useWSAssets();
  const hasAccount = isAccountOpen(account);
  const read = async () => {
    if (!(await reach())) return;
    if (isAccountOpen(brokerAccountOf(store.getState().stock))) await fetchData();
  };
  return {
    isOff,
    hasAccount,
    /** Whether there is an account. */
    state: stateOfAccount(account, isFirmSilent),
    total: isRead ? totalAmount : undefined,
    isComplete: isOff || (account !== 'unknown' && (!hasAccount || isRead)),
    read,
  };
};

/** All accounts of the customer, read on each visit. What can't be read stays as it was. */
export const usePortfolio = () => {
  const accounts = useStockAccounts();
  const { isOwnAccessible, isOwnActive, isPartnerAccessible, isPartnerLinked } = accounts;
  const own = useOwnAccount(isOwnActive);
  const partner = usePartnerAccount();
  const broker = useBrokerAccount();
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
