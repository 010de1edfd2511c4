import { useCallback } from 'react';
import { useLazyWSQuery, wsGraphql, type ResultOf } from '../graphql';
import { readStateOf } from '../utils/readState';
import { BROKER_HOLDING_FIELDS } from './brokerFields';

const GET_WSPORFOLIO = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      portfolio {
        docs {
          ${BROKER_HOLDING_FIELDS}
        }
      }
    }
  }
`);

type Account = NonNullable<ResultOf<typeof GET_WSPORFOLIO>['get_stock_trading_account']>;
export type HeldAtBroker = NonNullable<NonNullable<Account['portfolio']>['docs']>[number];

const NOTHING: HeldAtBroker[] = [];

/**
 * The shares at the broker alone: `useWSPortfolio` is the account as its portfolio shows it. A call answers nothing when
 * they can't be read.
 */
export const useWSHoldings = () => {
  const [read, { data, loading }] = useLazyWSQuery(GET_WSPORFOLIO, {
    variables: { c_holding: true, s_holding: true },
  });
  const holdings = data?.get_stock_trading_account?.portfolio?.docs;
  const getWSPortfolio = useCallback(async () => {
    const account = (await read()).data?.get_stock_trading_account;
    return account ? (account.portfolio?.docs ?? NOTHING) : undefined;
  }, [read]);
  return { wsPortfolio: holdings ?? NOTHING, state: readStateOf(data, loading), loading, getWSPortfolio };
};
