import { useState } from 'react';
import { useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useRodizoRequestOrder } from '@/core/securities';
import { store, useAppSelector } from '@/core/state';
import { getMPTradingSession, useWSNavigationEKYCFlow } from '@/core/stock';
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

/** An order of one stock: the menu of its ways, or the only one there is. */
export const useStockOrder = ({ code, icon, fromScreen, stockDetailTabName }: STGroupOrderButtonProps) => {
  const [side, setSide] = useState<Side>();
  const ways = useOrderWays(fromScreen, () => setSide('Buy'));
  const { disableMPOrder, disableWSOrder, hideMPOrder } = useAppSelector(
    ({ stock }) => stock.disabledStockFeatures,
  );
  const isEnabledFRS = useAppSelector(({ stock }) => stock.isEnabledFRS);
  const { isTradable, readTradable } = useIsTradable();
  const { sellable, readSellable } = useSellable(code);
  const { openOrderWebview } = useRodizoRequestOrder();
  const openBroker = useWSNavigationEKYCFlow();
  const [needsPin, setNeedsPin] = useState(false);

  const onUseRodizoStock =
    (orderType: 'buy' | 'sell' = 'buy') =>
    () => {
      setSide(undefined);
      void openOrderWebview({ symbol: code, orderType, stockIcon: icon ?? undefined });
    };

  const open = async (wanted: Side) => {
    if (ways.isPartnerOnly) return onUseRodizoStock(wanted === 'Buy' ? 'buy' : 'sell')();
    await Promise.all([
      ways.read(),
      readTradable({ variables: { stock_code: code } }),
      wanted === 'Sell' && readSellable(),
    ]);
    return setSide(wanted);
  };
  const [openBuyMenu, isBuyBusy] = useSending(() => open('Buy'));
  const [openSellMenu, isSellBusy] = useSending(() => open('Sell'));

  const orderHere = () => {
    setSide(undefined);
    if (!store.getState().user?.has_pin_code) return setNeedsPin(true);
    const orderType = getMPTradingSession(ways.marketStatus, ways.isEODSettlement);
    const order = { code, fromScreen, orderType, stockDetailTabName };
    return navigate(side === 'Sell' ? 'STFRSSellInput' : 'STFRSBuyInput', order);
  };
  const orderAtBroker = () => {
    setSide(undefined);
    if (!ways.isBrokerReady) return openBroker();
    const order = { code, fromScreen, orderType: ways.marketStatus, stockDetailTabName };
    return navigate(side === 'Sell' ? 'STWSSellInput' : 'STWSBuyInput', order);
  };

  return {
    openBuyMenu,
    openSellMenu,
    isBuyBusy,
    isSellBusy,
    pinAlert: { visible: needsPin, onClose: () => setNeedsPin(false) },
    menu: {
      type: side ?? 'Buy',
      visible: !!side,
      onClose: () => setSide(undefined),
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
        onPress: onUseRodizoStock(side === 'Sell' ? 'sell' : 'buy'),
      },
    },
  };
};
