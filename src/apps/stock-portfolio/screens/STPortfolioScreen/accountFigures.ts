// The customer's stock accounts, each asked for at its firm: whether there is one, and what it holds.
import { useState } from 'react';
import { EndPointContext, isSilent } from '@/core/graphql';
import { store, useAppSelector } from '@/core/state';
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
import type { ReadState } from '@/core/utils';
import { useFirm } from './useFirm';

type Figures = Parameters<typeof stateOfView>[0];

/** How far an account is known: whether there is one, and the figures of one that counts. */
const stateOfAccount = (account: AccountState, isFirmSilent: boolean, figures?: Figures): ReadState => {
  if (account !== 'unknown' && !figures) return 'read';
  return stateOfView({ isRead: !!figures?.isRead, isError: isFirmSilent || !!figures?.isError });
};

/** The own account, with what its server also keeps: watch lists, and the reports on an account that has ended. */
export const useOwnFigures = (isActive: boolean) => {
  const { fetchFRS } = useStockAccountStatus();
  const account = useAppSelector(({ stock }) => ownAccountOf(stock));
  const { isFirmSilent, reach } = useFirm(account, fetchFRS);
  const balance = useFRSAccountBalance();
  const holdings = useFRSProportion();
  const assets = useFRSOrderMSAssets();
  const { getTerminationReports, terminationReports } = useTerminationReports();
  const figures = [balance, holdings, assets];
  const stateOf = (read?: Figures) => stateOfAccount(account, isFirmSilent, read);
  const read = async () => {
    const answer = reach();
    const isFirst = !balance.isRead && !isSilent(EndPointContext.FRSStock);
    // A browser sends six at a time: what most customers don't have comes last.
    if (isFirst || (await answer))
      await Promise.all([answer, ...figures.map(({ fetchData }) => fetchData()), getTerminationReports()]);
  };
  const readMissing = async () => {
    if (!(await reach())) return;
    const isReady = ownAccountOf(store.getState().stock) === 'ready';
    const missing = isReady ? figures.filter(({ isRead }) => !isRead) : [];
    await Promise.all([
      holdings.watchListState !== 'read' && holdings.fetchWatchListData(),
      ...missing.map(({ fetchData }) => fetchData()),
      getTerminationReports(),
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

/** The sub-accounts at the partner. */
export const usePartnerFigures = () => {
  const { fetchRodizo } = useStockAccountStatus();
  const account = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const { isFirmSilent, reach } = useFirm(account, fetchRodizo);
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

/** The account at the broker. */
export const useBrokerFigures = () => {
  const { fetchWS } = useStockAccountStatus();
  const isOff = useAppSelector(({ stock }) => !!stock.disabledStockFeatures.disableACBS);
  const account = useAppSelector(({ stock }) => brokerAccountOf(stock));
  const { isFirmSilent, reach } = useFirm(account, fetchWS);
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
