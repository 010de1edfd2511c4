import { useLazyWSQuery, wsGraphql } from '../graphql';
import { readStateOf } from '../utils/readState';

const GET_WS_ACCOUNT_BP = wsGraphql(`
  query get_stock_account($input: GetStockTradingAccountInput) {
    get_stock_trading_account(input: $input) { id buying_power trading_account_number }
  }
`);

/** The money for buying at the broker. */
export const useWSAccountBP = () => {
  const [getWSAccountBP, { data, loading }] = useLazyWSQuery(GET_WS_ACCOUNT_BP, {
    variables: { input: { c_holding: true, s_holding: true } },
  });
  const account = data?.get_stock_trading_account;
  return {
    wsAccountId: account?.id ?? undefined,
    wsAccountBP: account?.buying_power ?? undefined,
    state: readStateOf(data, loading),
    getWSAccountBP,
  };
};
