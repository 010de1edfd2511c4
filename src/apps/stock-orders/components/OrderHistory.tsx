import { useState, type ReactNode } from 'react';
import { TRANSACTION_PAGE_SIZE } from '@/core/constants/stock';
import { useCursorList } from '@/core/hooks';
import {
  pageIn,
  useAccountStates,
  useStockOrders,
  useWSNavigationEKYCFlow,
  useWSOrderPages,
  type AccountState,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import {
  SCREEN_PADDING_HORIZONTAL,
  STFRSOrderMSList,
  STHeader,
  STSafeAreaView,
  STTabbar,
  STWSOrderList,
  SwipePages,
  useOrderPages,
} from '@/libs/ui';

/** Orders of the own account: of one stock, or all. */
const OwnOrders = ({ code }: { code?: string }) => {
  const { t } = useTranslation();
  const { getStockOrders } = useStockOrders();
  const wanted = code ? { query: `instrument:${code}` } : { first: TRANSACTION_PAGE_SIZE };
  const pages = useCursorList(async (after) =>
    pageIn((await getStockOrders({ ...wanted, after })).data?.orders),
  );
  const emptyMessage = code ? t('stock.order_history.no_orders', { code }) : undefined;
  return <STFRSOrderMSList {...useOrderPages(pages, emptyMessage)} />;
};

/** Orders of one stock at the broker. */
const BrokerOrders = ({ code }: { code: string }) => {
  const { t } = useTranslation();
  const pages = useWSOrderPages(code);
  return <STWSOrderList {...useOrderPages(pages, t('stock.order_history.no_orders', { code }))} />;
};

const TABS = [
  { key: 'frs', title: 'stock.order_history.frs' },
  { key: 'ws', title: 'stock.order_history.ws' },
];
const [OWN, BROKER] = [0, 1];

interface OrderHistoryProps {
  code: string;
  initialIndex?: number;
  /** The own account's orders of all stocks, not only of this one. */
  isOfAllStocks?: boolean;
  isBrokerHidden?: boolean;
}

/** The customer's orders in the own account and at the broker; with one of these accounts, its orders alone. */
export const OrderHistory = ({ code, initialIndex, isOfAllStocks, isBrokerHidden }: OrderHistoryProps) => {
  const { t } = useTranslation();
  const { own, broker, unread } = useAccountStates(['own', 'broker']);
  const openBroker = useWSNavigationEKYCFlow();
  const [chosen, setChosen] = useState(initialIndex);
  const [isLate, setIsLate] = useState(false);
  if (unread === 'failed' && !isLate) setIsLate(true);
  // A firm that doesn't answer may have orders, too. On the next visit its tab is still there.
  const hasOrders = (account: AccountState, ...states: AccountState[]) =>
    account === 'unknown' ? isLate : states.includes(account);
  const hasOwn = hasOrders(own, 'opening', 'ready');
  const hasBroker = !isBrokerHidden && hasOrders(broker, 'opened', 'ready');
  const index = isBrokerHidden ? OWN : (chosen ?? (hasBroker && own === 'none' ? BROKER : OWN));
  const choose = (tab: number) => (broker === 'opened' ? openBroker() : setChosen(tab));
  const swipe = (tab: number) => {
    setChosen(tab);
    if (tab === BROKER && broker === 'opened') openBroker();
  };
  const hasTabs = hasBroker && hasOwn;
  const shown = hasTabs ? [OWN, BROKER] : [index];
  const pages: ReactNode[] = [
    <OwnOrders key="own" code={isOfAllStocks ? undefined : code} />,
    <BrokerOrders key="broker" code={code} />,
  ];
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <STHeader
        title={t('stock.order_history.trading_history')}
        paddingHorizontal={SCREEN_PADDING_HORIZONTAL}
        paddingBottom={16}
      />
      {hasTabs ? <STTabbar routes={TABS} currentIndex={index} onPress={choose} /> : null}
      {/*
        Only the list in front is read: a silent broker has nothing to say over the own orders. It stays as it is when the
        other one joins it.
      */}
      <SwipePages index={shown.indexOf(index)} onChangeIndex={swipe}>
        {shown.map((tab) => (tab === index ? pages[tab] : null))}
      </SwipePages>
    </STSafeAreaView>
  );
};
