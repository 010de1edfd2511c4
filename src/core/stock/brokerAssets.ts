// The full account at the broker, as its portfolio shows it. What can't be read stays as it was.
import { useCallback, useState } from 'react';
import { askWS, useLazyWSQuery, wsGraphql, type ResultOf } from '../graphql';
import { NO_ACCOUNT } from './accounts';
import { useWSError } from './brokerErrors';
import { BROKER_ACCOUNT_FIELDS, BROKER_HOLDING_FIELDS } from './brokerFields';
import { withProportions } from './ownAssets';
import { useView } from './view';
import { useWatchedLists } from './watchLists';

const GET_WS_MY_STOCK = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      ${BROKER_ACCOUNT_FIELDS}
      portfolio {
        docs {
          ${BROKER_HOLDING_FIELDS}
        }
      }
      proportion { code percentage amount }
    }
  }
`);

const GET_WS_ASSET_DATA = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      buying_power
      total_account_balance
      total_available_market_value
    }
  }
`);

const GET_STOCK_ACCOUNT_TOTAL_BALANCE_HISTORY = wsGraphql(`
  query GetStockAccountTotalBalanceHistory($from: Int, $to: Int) {
    get_stock_account_total_balance_history(input: { from: $from, to: $to }) {
      total_growth { growth_amount growth_rate }
    }
  }
`);

const GET_WS_PENDING_TRANSACTIONS = wsGraphql(`
  query GetPendingStockTransaction($limit: Int!, $stock_code: String) {
    get_pending_stock_transactions(input: { limit: $limit, stock_code: $stock_code }) {
      total_pending_buy_amount
      docs {
        order_id
        stock_code
        order_type
        price_placed
        quantity
        input_time
        bidask_type
        status
        total_amount_placed
      }
    }
  }
`);

type Account = NonNullable<ResultOf<typeof GET_WS_MY_STOCK>['get_stock_trading_account']>;
export type BrokerHolding = NonNullable<NonNullable<Account['portfolio']>['docs']>[number];
export type BrokerProportion = NonNullable<Account['proportion']>[number];
type Pending = NonNullable<ResultOf<typeof GET_WS_PENDING_TRANSACTIONS>['get_pending_stock_transactions']>;
export type PendingBrokerOrder = NonNullable<Pending['docs']>[number];

const ALL_HOLDINGS = { c_holding: true, s_holding: true };

/** What the account is worth, in dong: 0 without one, and nothing when that can't be read. */
export const readBrokerWorth = async () => {
  const { data, error } = await askWS(GET_WS_ASSET_DATA, { variables: ALL_HOLDINGS });
  const account = data?.get_stock_trading_account;
  if (account) return account.total_account_balance ?? 0;
  return error?.message.includes(NO_ACCOUNT) ? 0 : undefined;
};

/** Totals, and the orders that wait. */
export const useWSAssets = () => {
  const [readPending] = useLazyWSQuery(GET_WS_PENDING_TRANSACTIONS, { variables: { limit: 0 } });
  const [readAccount] = useLazyWSQuery(GET_WS_ASSET_DATA, { variables: ALL_HOLDINGS });
  const [{ pendingTrans, totalPendingAmount }, fillOrders] = useView({
    /** Missing until they are read. */
    pendingTrans: undefined as PendingBrokerOrder[] | undefined,
    totalPendingAmount: 0,
  });
  const [money, fillMoney] = useView({ buyingPower: 0, marketValue: 0, totalAmount: 0 });
  // Neither waits for the other.
  const fetchData = useCallback(
    () =>
      Promise.all([
        fillOrders(async () => {
          const orders = (await readPending()).data?.get_pending_stock_transactions;
          if (!orders) return {};
          const { docs, total_pending_buy_amount } = orders;
          return {
            pendingTrans: docs ?? [],
            totalPendingAmount: total_pending_buy_amount ?? 0,
            isRead: true,
          };
        }),
        fillMoney(async () => {
          const totals = (await readAccount()).data?.get_stock_trading_account;
          if (!totals) return {};
          return {
            totalAmount: totals.total_account_balance ?? 0,
            buyingPower: totals.buying_power ?? 0,
            marketValue: totals.total_available_market_value ?? 0,
            isRead: true,
          };
        }),
      ]),
    [readPending, readAccount, fillOrders, fillMoney],
  );
  return { ...money, pendingTrans, totalPendingAmount, fetchData };
};

export type BrokerStock = BrokerHolding & { proportion?: BrokerProportion };

/** What the account holds and what each stock is of it, with the first of the customer's watch lists. */
export const useWSPortfolio = () => {
  const [readAccount] = useLazyWSQuery(GET_WS_MY_STOCK, { variables: ALL_HOLDINGS });
  const [readGrowth] = useLazyWSQuery(GET_STOCK_ACCOUNT_TOTAL_BALANCE_HISTORY, {
    variables: { from: 0, to: 0 },
  });
  const { handleWSError } = useWSError();
  const { watchList, fetchWatchListData } = useWatchedLists({ limit: 5, isSorted: false });
  const [view, setView] = useState({
    loading: false,
    growthAmount: 0,
    growthRate: 0,
    marketValue: 0,
    myStocks: [] as BrokerStock[],
    proportion: [] as BrokerProportion[],
  });
  const fetchData = useCallback(async () => {
    setView((before) => ({ ...before, loading: true }));
    const [holdings, history] = await Promise.all([readAccount(), readGrowth(), fetchWatchListData()]);
    const account = holdings.data?.get_stock_trading_account;
    const growth = history.data?.get_stock_account_total_balance_history?.total_growth;
    setView((before) => ({
      ...before,
      loading: false,
      ...(account && {
        marketValue: account.total_available_market_value ?? 0,
        myStocks: withProportions(account.portfolio?.docs ?? [], account.proportion ?? []),
        proportion: account.proportion ?? [],
      }),
      ...(growth && { growthAmount: growth.growth_amount ?? 0, growthRate: growth.growth_rate ?? 0 }),
    }));
    if (!growth) handleWSError();
  }, [readAccount, readGrowth, fetchWatchListData, handleWSError]);
  return { ...view, watchList, fetchData };
};
