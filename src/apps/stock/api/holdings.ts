// What the customer holds of one stock outside of the own account.
import { useCallback, useEffect, useState } from 'react';
import { ST_PARTNER_MAIN_ACCOUNT_STATUS } from '@/core/constants/stock';
import { useLazyWSQuery, wsGraphql } from '@/core/graphql';
import { useCheckRodizoAccessible } from '@/core/hooks';
import { useAppSelector } from '@/core/state';
import { useRodizoAssets, useRodizoPortfolio, type PartnerStock, type PartnerSubAccount } from '@/core/stock';

const GET_WSPORFOLIO = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      portfolio {
        docs {
          logo
          code
          name
          quantity
          sellable_quantity
          market_price
          average_price
          price_data {
            previous_close
            latest_price
            percentage_change
            total_current_value
            total_growth { growth_amount growth_rate }
          }
        }
      }
    }
  }
`);

/** The shares at the broker. */
export const usePortfolioLogic = () => {
  const [getWSPortfolio, { data }] = useLazyWSQuery(GET_WSPORFOLIO, {
    variables: { c_holding: true, s_holding: true },
  });
  return { getWSPortfolio, wsPortfolio: data?.get_stock_trading_account?.portfolio?.docs ?? [] };
};

export type PartnerHolding = PartnerSubAccount & { sub_account_no: string; stocks: PartnerStock[] };

export const isHeld = (code: string) => (holding: { code?: string | null; quantity?: number | null }) =>
  holding.code === code && (holding.quantity ?? 0) > 0;

/** The sub-accounts at the partner that hold a stock, each with its shares. */
export const usePartnerHoldings = (code: string) => {
  const account = useAppSelector((state) => state.stock.rodizoAccount);
  const isAccessible = useCheckRodizoAccessible();
  const { listAccount, fetchData } = useRodizoAssets();
  const { fetchData: readPortfolio } = useRodizoPortfolio();
  const [held, setHeld] = useState<PartnerHolding[]>([]);

  const isReadable =
    !!account?.custody_code &&
    account.status === ST_PARTNER_MAIN_ACCOUNT_STATUS.APPROVED &&
    !(account.tokenExpired && isAccessible);
  const getPartnerHoldings = useCallback(
    async () => (isReadable ? fetchData() : undefined),
    [isReadable, fetchData],
  );

  useEffect(() => {
    if (!listAccount.length) return undefined;
    let isLatest = true;
    const readAll = async () => {
      const all: PartnerHolding[] = [];
      for (const subAccount of listAccount) {
        const sub_account_no = subAccount.sub_account_no ?? '';
        const { myStocks } = await readPortfolio(sub_account_no);
        all.push({ ...subAccount, sub_account_no, stocks: myStocks.filter(isHeld(code)) });
      }
      if (isLatest) setHeld(all.filter(({ stocks }) => stocks.length > 0));
    };
    void readAll();
    return () => {
      isLatest = false;
    };
  }, [listAccount, code, readPortfolio]);

  return { partnerHoldings: held, getPartnerHoldings };
};
