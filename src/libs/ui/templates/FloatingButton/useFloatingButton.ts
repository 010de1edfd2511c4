import { useState } from 'react';
import { useCheckFRSAccessible, useCreatedFRSAccountListener } from '@/core/hooks';
import { FABMode, store, useAppSelector, type RootState } from '@/core/state';
import {
  brokerAccountOf,
  isAccountLinked,
  knowAccounts,
  ownAccountOf,
  partnerAccountOf,
  type AccountState,
} from '@/core/stock';
import { useStartChat } from '@/core/support-chat';
import { useLogEvent } from '@/core/tracking';
import { openFacebook } from '@/core/utils';
import { menuOf, type FABAction } from './menu';

export type OrderType = 'Buy' | 'Sell';

/** As long as nobody has told of an account it may hold stocks. */
const mayHold = (account: AccountState) => account === 'unknown' || isAccountLinked(account);

/** Selling needs an account of any kind that holds stocks. */
const canSell = ({ stock }: RootState) =>
  ownAccountOf(stock) !== 'none' || mayHold(brokerAccountOf(stock)) || mayHold(partnerAccountOf(stock));

/** The screens from which a customer comes back who has just opened a fractional-share account. */
const lastScreensOfOpening = ({ user, stock }: RootState): readonly string[] => {
  // Whoever has had no PIN has one by the time that this screen is left.
  if (!user?.has_pin_code) return ['CreatePinCodeScreen'];
  return stock.frsAccount.hasCreateAccountReward
    ? ['STStockGiftCelebration', 'CreatePinCodeScreen']
    : ['STFRSTAndC', 'VerifyPinCodeScreen', 'CreatePinCodeScreen'];
};

/** Where the opening itself leads. */
const SCREENS_OF_OPENING = [
  'STFRSTAndC',
  'STStockGiftCelebration',
  'CreatePinCodeScreen',
  'VerifyPinCodeScreen',
];

/** Calls `close` in the very drawing that shows another screen. */
const useLeaving = (currentScreen: string, close: () => void) => {
  const [lastScreen, setLastScreen] = useState(currentScreen);
  if (currentScreen === lastScreen) return;
  setLastScreen(currentScreen);
  close();
};

/** The order menu: opened by an entry, and again when the account that it asked for has been opened. */
const useOrderMenu = () => {
  const { disabledStockFeatures, isEnabledFRS } = useAppSelector((state) => state.stock);
  const isBackFromOpening = useAppSelector((state) =>
    lastScreensOfOpening(state).includes(state.navigator.previousScreen),
  );
  const isFRSAccessible = useCheckFRSAccessible(true);
  const [opened, setOpened] = useState(false);
  /** The screen to which a customer comes back for the menu. */
  const [reopensOn, setReopensOn] = useState<string>();
  const currentScreen = useAppSelector((state) => state.navigator.currentScreen);
  const [type, setType] = useState<OrderType>('Buy');

  useCreatedFRSAccountListener(() => setReopensOn(store.getState().navigator.currentScreen));
  // It belongs to the screen that it was opened on.
  useLeaving(currentScreen, () => setOpened(false));
  // Whoever goes elsewhere wants something else by now.
  const hasLeft = currentScreen !== reopensOn && !SCREENS_OF_OPENING.includes(currentScreen);
  if (reopensOn !== undefined && (isBackFromOpening || hasLeft)) {
    setReopensOn(undefined);
    if (isBackFromOpening) setOpened(true);
  }

  return {
    open: (order: OrderType) => {
      setType(order);
      setOpened(true);
    },
    /** The properties of the menu while it is open. */
    props: opened && {
      type,
      opened,
      disableMPOrder: Boolean(disabledStockFeatures.disableMPOrder),
      disableWSOrder: Boolean(disabledStockFeatures.disableWSOrder),
      hideMPOrder:
        Boolean(disabledStockFeatures.hideMPOrder) || (type === 'Buy' && !isFRSAccessible) || !isEnabledFRS,
      onCloseMenu: () => setOpened(false),
    },
  };
};

export const useFloatingButton = () => {
  const mode = useAppSelector((state) => state.fab.mode);
  const currentScreen = useAppSelector((state) => state.navigator.currentScreen);
  const portfolioTab = useAppSelector((state) => state.stock.portfolioTab);
  const hideBuySellButton = useAppSelector((state) => state.stock.disabledStockFeatures.hideBuySellButton);
  const isSellDisabled = !useAppSelector(canSell);
  const startChat = useStartChat();
  const logEvent = useLogEvent();
  const orderMenu = useOrderMenu();
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  useLeaving(currentScreen, () => setIsMenuOpen(false));

  const log = (event: string) =>
    logEvent(event, {
      from_screen: currentScreen,
      tab_name: currentScreen === 'STPortfolioScreen' ? (portfolioTab ?? '') : '',
    });
  const logInStock = (event: string) => {
    if (mode === FABMode.st_chat || mode === FABMode.st_full) log(event);
  };
  const order = (type: OrderType) => {
    orderMenu.open(type);
    setIsMenuOpen(false);
    log(type === 'Buy' ? 'stock_click_fab_buy' : 'stock_click_fab_sell');
  };
  const actions: Record<FABAction, () => void> = {
    open_facebook: openFacebook,
    open_chat: () => {
      void startChat();
      logInStock('stock_click_fab_chat');
    },
    open_st_buy: () => order('Buy'),
    open_st_sell: () => order('Sell'),
  };

  return {
    mode,
    isMenuOpen,
    orderMenu: orderMenu.props,
    entries: menuOf(mode, hideBuySellButton).map(({ action, ...entry }) => ({
      ...entry,
      onPress: actions[action],
      disabled: action === 'open_st_sell' && isSellDisabled,
      isChat: action === 'open_chat',
    })),
    startChat,
    toggleMenu: () => {
      if (!isMenuOpen && mode === FABMode.st_full) void knowAccounts();
      setIsMenuOpen(!isMenuOpen);
      logInStock('stock_click_fab');
    },
    closeMenu: () => setIsMenuOpen(false),
  };
};
