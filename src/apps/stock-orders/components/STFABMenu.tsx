import { useEffect, useEffectEvent, useState } from 'react';
import { useBackHandler, useDisclosure, useMissing, useSending } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { store, useAppDispatch } from '@/core/state';
import { setSubAccountNoToBuyStock } from '@/core/state/slices/stock';
import { useRodizoAssets, useWSNavigationEKYCFlow } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { answerInTime } from '@/core/utils';
import {
  RequirePincodeAlert,
  STBottomSheetAccountPlaceOrder,
  toSubAccountOption,
  type STAccountOption,
  type StockOrderMenuProps,
} from '@/libs/ui';
import { useOrderWays } from '../logic/useOrderWays';
import { STStockDetailOrderMenu } from './STStockDetailOrderMenu';

/** The way through the partner: its sub-accounts, to choose one of them. */
const useSubAccounts = ({ type, onCloseMenu }: StockOrderMenuProps, tradingTime?: string) => {
  const dispatch = useAppDispatch();
  const { fetchData, isRead, listAccount } = useRodizoAssets();
  const { isVisible, onShow, onHide } = useDisclosure();
  const [read, isReading] = useSending(() => answerInTime(fetchData));
  useMissing(isVisible && !isRead, fetchData);
  const goToOrderRodizoFlow = () => {
    onShow();
    void read();
  };
  const choose = ({ id, accountType }: STAccountOption) => {
    dispatch(setSubAccountNoToBuyStock(id));
    navigate(type === 'Buy' ? 'STRodizoBuyListing' : 'STRodizoSellListing', {
      orderType: 'LO',
      tradingTime,
      accountType,
      subAccountNo: id,
    });
    onCloseMenu();
  };
  return {
    goToOrderRodizoFlow,
    sheet: {
      type,
      visible: isVisible,
      loading: isReading,
      onRetry: isRead ? undefined : () => void read(),
      accounts: listAccount.map(toSubAccountOption),
      onPressAccount: choose,
      onClose: onHide,
    },
  };
};

/** The floating button's menu of orders: which stock it is comes next. */
export const STFABMenu = (props: StockOrderMenuProps) => {
  const { type, opened, onCloseMenu, disableMPOrder, disableWSOrder, hideMPOrder } = props;
  const { t: text } = useTranslation();
  const ways = useOrderWays('FABMenu', { isOpen: opened });
  const { read, tradingTime, isBrokerReady } = ways;
  const isPartnerOnly = ways.isPartnerOnly();
  const [needsPin, setNeedsPin] = useState(false);
  const partner = useSubAccounts(props, tradingTime);
  const openBroker = useWSNavigationEKYCFlow();
  const listing = type === 'Buy' ? 'STBuyListing' : 'STSellListing';

  useEffect(() => void read(), [read]);
  // No stock and no account is chosen yet: what was looked at before says nothing about this order.
  useEffect(() => void store.dispatch(setSubAccountNoToBuyStock('')), []);

  // Whoever can only order at the partner chooses the sub-account at once.
  const openPartner = useEffectEvent(partner.goToOrderRodizoFlow);
  useEffect(() => {
    if (isPartnerOnly) openPartner();
  }, [isPartnerOnly]);

  const closePartner = () => {
    partner.sheet.onClose();
    if (isPartnerOnly) onCloseMenu();
  };
  // Both sheets lie over the screens without a window of their own, which would take the key.
  useBackHandler(() => (partner.sheet.visible ? closePartner() : onCloseMenu()));

  const goToOrderFRSFlow = () => {
    if (!store.getState().user?.has_pin_code) return setNeedsPin(true);
    onCloseMenu();
    // While nobody tells the market's phase, "" has a list begin anew that is open for the broker.
    return navigate(listing, { orderType: ways.session ?? '', tradingTime });
  };
  const goToOrderWSFlow = () => {
    onCloseMenu();
    if (isBrokerReady) navigate(listing, { orderType: 'LO', tradingTime });
    else openBroker();
  };

  if (needsPin) return <RequirePincodeAlert visible isFAB onClose={onCloseMenu} />;
  return (
    <>
      <STStockDetailOrderMenu
        isFAB
        type={type}
        title={text(type === 'Buy' ? 'stock.st_buy_stock_label' : 'stock.st_sell_stock_label')}
        visible={opened}
        onClose={onCloseMenu}
        unread={ways.unread}
        onRetry={() => void ways.retry()}
        mpConfig={{
          ...ways.own,
          supportTrading: true,
          supportDevice: !disableMPOrder,
          hideOrderMenu: hideMPOrder,
          sellable: true,
          onPress: goToOrderFRSFlow,
        }}
        loConfig={{
          ...ways.broker,
          supportTrading: true,
          supportDevice: !disableWSOrder,
          sellable: true,
          onCreateAccount: openBroker,
          onPress: goToOrderWSFlow,
        }}
        rodizoConfig={{
          ...ways.partner,
          sellable: true,
          onPress: partner.goToOrderRodizoFlow,
        }}
      />
      <STBottomSheetAccountPlaceOrder {...partner.sheet} isFAB onClose={closePartner} />
    </>
  );
};
