// What the customer holds of one stock outside of the own account.
import { useCallback, useEffect, useRef, useState } from 'react';
import { useLazyWSQuery, wsGraphql } from '@/core/graphql';
import { useCheckRodizoAccessible } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import {
  partnerAccountOf,
  useRodizoAssets,
  useRodizoPortfolio,
  useStockOrders,
  useWSHoldings,
  type PartnerStock,
  type PartnerSubAccount,
} from '@/core/stock';

const GET_WS_STOCK_TRANSACTION_IDS = wsGraphql(`
  query getTransactionHistory($input: GetStockTransactionHistoryInput) {
    get_stock_transactions_history(input: $input) { docs { order_id } }
  }
`);

/** The shares at the broker, and whether the customer has ever ordered the stock. */
export const usePortfolioLogic = () => {
  const { wsPortfolio, state, getWSPortfolio } = useWSHoldings();
  const { orders, getStockOrders } = useStockOrders();
  const [getWSTransactionIds, { data }] = useLazyWSQuery(GET_WS_STOCK_TRANSACTION_IDS);
  const hasTransaction = orders.length > 0 || !!data?.get_stock_transactions_history?.docs?.length;
  const isBrokerRead = state === 'read';
  return { wsPortfolio, isBrokerRead, getWSPortfolio, getStockOrders, getWSTransactionIds, hasTransaction };
};

export type PartnerHolding = PartnerSubAccount & { sub_account_no: string; stocks: PartnerStock[] };

export const isHeld = (code: string) => (holding: { code?: string | null; quantity?: number | null }) =>
  holding.code === code && (holding.quantity ?? 0) > 0;

/** The sub-accounts at the partner that hold a stock, each with its shares. */
export const usePartnerHoldings = (code: string) => {
  const account = useAppSelector(({ stock }) => partnerAccountOf(stock));
  const isAccessible = useCheckRodizoAccessible();
  const { listAccount, isRead: areAccountsRead, fetchData } = useRodizoAssets();
  const { fetchData: readPortfolio } = useRodizoPortfolio();
  const [all, setAll] = useState<PartnerHolding[]>([]);
  /** How many sub-accounts have told what they hold. */
  const [told, setTold] = useState(0);
  const rounds = useRef({ begun: 0, shown: 0 });

  const isReadable = account === 'ready' || (account === 'loggedOut' && !isAccessible);
  const getPartnerHoldings = useCallback(
    async () => (isReadable ? fetchData() : undefined),
    [isReadable, fetchData],
  );

  useEffect(() => {
    if (!listAccount.length) return;
    const round = (rounds.current.begun += 1);
    const readAll = async () => {
      const found: PartnerHolding[] = [];
      for (const subAccount of listAccount) {
        const sub_account_no = subAccount.sub_account_no ?? '';
        const { myStocks } = (await readPortfolio(sub_account_no)) ?? {};
        // A slow partner is asked again before it has told all. What it tells at last counts, unless there is newer.
        if (round < rounds.current.shown) return;
        if (myStocks) found.push({ ...subAccount, sub_account_no, stocks: myStocks });
        setTold((before) => Math.max(before, found.length));
      }
      rounds.current.shown = round;
      setAll(found);
      setTold(found.length);
    };
    void readAll();
  }, [listAccount, readPortfolio]);

  const partnerHoldings = all
    .map((holding) => ({ ...holding, stocks: holding.stocks.filter(isHeld(code)) }))
    .filter(({ stocks }) => stocks.length > 0);
  const isUnknown = account === 'unknown' && isAccessible;
  const isPartnerRead = areAccountsRead ? told >= listAccount.length : !isReadable && !isUnknown;
  /** Changes whenever the partner tells more. */
  const progress = [account, areAccountsRead, told].join();
  return { partnerHoldings, isPartnerRead, progress, getPartnerHoldings };
};
