import { useState } from 'react';
import { useSending, useVisits } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useRodizoRequestOrder } from '@/core/securities';
import { store, useAppSelector } from '@/core/state';
import { knowAccounts, useWSNavigationEKYCFlow } from '@/core/stock';
import { t } from '@/core/texts';
import { answerInTime } from '@/core/utils';
import { showToast } from '@/core/toast';
import { useIsTradable } from '../../api/prices';
import type { Side } from '../../logic/orderMenu';
import { useOrderWays } from '../../logic/useOrderWays';
import { useSellable } from './useSellable';

export interface STGroupOrderButtonProps {
  code: string;
  /** The stock's logo. */
  icon?: string | null;
  fromScreen: string;
  titleWithCode?: boolean;
  stockDetailTabName?: string;
}

/** In ms: so long the menu waits for what stands in it. Its rows follow what comes later. */
const SOON = 2000;

/** Mostly the accounts are known by the press. */
const prepare = () => void knowAccounts();

/** An order of one stock: the menu of its ways, or the only one there is. */
export const useStockOrder = ({ code, icon, fromScreen, stockDetailTabName }: STGroupOrderButtonProps) => {
  const [side, setSide] = useState<Side>();
  const ways = useOrderWays(fromScreen, { isOpen: !!side, onOpened: () => setSide('Buy') });
  const { disableMPOrder, disableWSOrder, hideMPOrder } = useAppSelector(
    ({ stock }) => stock.disabledStockFeatures,
  );
  const isEnabledFRS = useAppSelector(({ stock }) => stock.isEnabledFRS);
  const { isTradable, readTradable } = useIsTradable();
  const { sellable, readSellable } = useSellable(code);
  const { openOrderWebview, loading: isPageComing } = useRodizoRequestOrder();
  const openBroker = useWSNavigationEKYCFlow();
  const [needsPin, setNeedsPin] = useState(false);

  const orderAtPartner = async (wanted: Side) => {
    setSide(undefined);
    const openPage = async () => {
      await openOrderWebview({
        symbol: code,
        orderType: wanted === 'Buy' ? 'buy' : 'sell',
        stockIcon: icon ?? undefined,
      });
      return true;
    };
    const isHere = !isPageComing && (await answerInTime(openPage));
    return isHere ? undefined : () => showToast(t('stock.stock_order_menu.rodizo_slow'));
  };

  useVisits(prepare);
  const open = async (wanted: Side) => {
    const readAll = () =>
      Promise.all([
        ways.read(),
        readTradable({ variables: { stock_code: code } }),
        wanted === 'Sell' && readSellable(),
      ]);
    if (!ways.isPartnerOnly()) await answerInTime(readAll, SOON);
    if (ways.isPartnerOnly()) return orderAtPartner(wanted);
    return () => setSide(wanted);
  };
  const [buy, isBuyBusy] = useSending((begin: typeof open) => begin('Buy'));
  const [sell, isSellBusy] = useSending((begin: typeof open) => begin('Sell'));

  const orderHere = () => {
    setSide(undefined);
    if (!store.getState().user?.has_pin_code) return setNeedsPin(true);
    const order = { code, fromScreen, orderType: ways.session, stockDetailTabName };
    return navigate(side === 'Sell' ? 'STFRSSellInput' : 'STFRSBuyInput', order);
  };
  const orderAtBroker = () => {
    setSide(undefined);
    if (!ways.isBrokerReady) return openBroker();
    const order = { code, fromScreen, orderType: ways.marketStatus, stockDetailTabName };
    return navigate(side === 'Sell' ? 'STWSSellInput' : 'STWSBuyInput', order);
  };

  return {
    openBuyMenu: () => buy(open),
    openSellMenu: () => sell(open),
    isBuyBusy,
    isSellBusy,
    pinAlert: { visible: needsPin, onClose: () => setNeedsPin(false) },
    menu: {
      type: side ?? 'Buy',
      visible: !!side,
      onClose: () => setSide(undefined),
      unread: ways.unread,
      onRetry: () => void ways.retry(),
      mpConfig: {
        ...ways.own,
        supportTrading: isTradable,
        supportDevice: !disableMPOrder,
        hideOrderMenu: !!hideMPOrder || !isEnabledFRS,
        sellable: sellable.own,
        onPress: orderHere,
      },
      loConfig: {
        ...ways.broker,
        supportTrading: true,
        supportDevice: !disableWSOrder,
        sellable: sellable.broker,
        onCreateAccount: openBroker,
        onPress: orderAtBroker,
      },
      rodizoConfig: {
        ...ways.partner,
        sellable: sellable.partner,
        onPress: () => void (side === 'Sell' ? sell : buy)(orderAtPartner),
      },
    },
  };
};
