import { useCallback, useEffect, useRef, useState } from 'react';
import { useCheckRodizoAccessible, useMissing } from '@/core/hooks';
import { navigate, type RouteName } from '@/core/navigation';
import { store, useAppSelector } from '@/core/state';
import type { StockState } from '@/core/state/slices/stock';
import {
  askMaintenance,
  askMarket,
  brokerAccountOf,
  getMPTradingSession,
  getMPTradingTime,
  handleLogicAfterCreateFrsAccount,
  knowAccounts,
  openFRSAccount,
  ownAccountOf,
  partnerAccountOf,
  stockCreateFRSAccountFlow,
} from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import { answerInTime, type ReadState } from '@/core/utils';
import { isMissing } from './orderMenu';

/** Opens the own account by its terms, and creates the PIN that orders need. */
const useTermOfService = (fromScreen: string, onOpened?: () => void) => {
  const logEvent = useLogEvent();
  return () => {
    logEvent('stock_visit_fractional_shares');
    stockCreateFRSAccountFlow.start({
      fromScreen,
      onAgree: async ({ email }) => {
        if (!(await openFRSAccount(email))) return;
        const wasHere = await handleLogicAfterCreateFrsAccount({
          fromScreen: store.getState().navigator.currentScreen as RouteName,
          directToCreatePin: !store.getState().user?.has_pin_code,
          disableNotify: !!onOpened,
        });
        if (wasHere) onOpened?.();
      },
    });
  };
};

type Maintenance = Awaited<ReturnType<typeof askMaintenance>>['data'];

/** What the market allows, as far as somebody has told since the menu was asked for. The questions end with the menu. */
const useMarketNow = (isOpen: boolean) => {
  const [market, setMarket] = useState<Awaited<ReturnType<typeof askMarket>>>();
  const [maintenance, setMaintenance] = useState<Maintenance>();
  const questions = useRef<AbortController>(undefined);
  const endQuestions = useCallback(() => {
    questions.current?.abort();
    questions.current = undefined;
  }, []);
  useEffect(() => (isOpen ? endQuestions : undefined), [isOpen, endQuestions]);

  /** Answers whether the market's phase is known then. */
  const readMarket = useCallback(async () => {
    questions.current ??= new AbortController();
    const { signal } = questions.current;
    const [isKnown] = await Promise.all([
      askMarket(signal).then((now) => {
        if (now) setMarket(now);
        return !!now;
      }),
      askMaintenance(signal).then(({ data, error }) => !error && setMaintenance(data)),
    ]);
    return isKnown;
  }, []);
  const forgetMarket = useCallback(() => {
    endQuestions();
    setMarket(undefined);
    setMaintenance(undefined);
  }, [endQuestions]);
  return { market, maintenance: maintenance?.get_maintenance_info?.info, readMarket, forgetMarket };
};

/** Nothing but the partner takes this customer's orders. As long as another one may, nobody knows that. */
const isPartnerAlone = (stock: StockState) =>
  partnerAccountOf(stock) === 'ready' &&
  (!stock.isEnabledFRS || isMissing(ownAccountOf(stock))) &&
  isMissing(brokerAccountOf(stock));

interface Menu {
  /** While it shows, firms that are silent are asked again. */
  isOpen: boolean;
  /** Who has waited for an own account that the menu opens comes back to it. The floating button does so by itself. */
  onOpened?: () => void;
}

/** How the customer's accounts and the market stand, for the menus in which an order begins. */
export const useOrderWays = (fromScreen: string, { isOpen, onOpened }: Menu) => {
  const stock = useAppSelector((state) => state.stock);
  const [own, broker, partner] = [ownAccountOf(stock), brokerAccountOf(stock), partnerAccountOf(stock)];
  const isPartnerAccessible = useCheckRodizoAccessible();
  const { market, maintenance, readMarket, forgetMarket } = useMarketNow(isOpen);
  const goToTermOfService = useTermOfService(fromScreen, onOpened);

  const [isAsked, setIsAsked] = useState(false);
  const retry = useCallback(async () => {
    setIsAsked(false);
    await answerInTime(() => Promise.all([readMarket(), knowAccounts()]));
    setIsAsked(true);
  }, [readMarket]);
  const read = useCallback(() => {
    forgetMarket();
    return retry();
  }, [forgetMarket, retry]);
  useMissing(isOpen && (!market || [own, broker, partner].includes('unknown')), async () => {
    // The broker tells of the market, too: while it is silent, one more question there is enough.
    if (market || (await readMarket())) await knowAccounts();
  });

  const tradingTime = market && getMPTradingTime(market.status, market.isEODSettlement);
  /** How a row is drawn that hangs on what nobody has told. */
  const unread: ReadState = isAsked ? 'failed' : 'loading';
  return {
    read,
    marketStatus: market?.status,
    /** The kind of order that the own account takes now. */
    session: market && getMPTradingSession(market.status, market.isEODSettlement),
    tradingTime,
    /** There is nothing to choose: an order can only go to the partner. */
    isPartnerOnly: () => isPartnerAccessible && isPartnerAlone(store.getState().stock),
    isBrokerReady: broker === 'ready',
    unread,
    retry,
    own: {
      account: own,
      tradingTime,
      gtcMaintenanceMode: maintenance?.gtc_order,
      atoMaintenanceMode: maintenance?.ato_order,
      atcMaintenanceMode: maintenance?.atc_order,
      gtcMaintenanceTime: maintenance?.to,
      onCreateAccount: goToTermOfService,
    },
    broker: {
      account: broker,
      tradingTime: market?.status,
      maintenanceMode: maintenance?.ws_transaction,
      maintenanceTime: maintenance?.to,
    },
    partner: {
      account: partner,
      hideOrderMenu: !isPartnerAccessible,
      onCreateAccount: () => navigate('STRodizoIntroductionScreen'),
    },
  };
};
