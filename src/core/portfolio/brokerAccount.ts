import { useLazyWSQuery, wsGraphql } from '../graphql';
import { readStateOf } from '../utils/readState';

const GET_WS_ACCOUNT_INFO = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      id
      status
      ekyc_status
      trading_partner
      trading_account_number
      buying_power
      total_account_balance
      total_available_market_value
      account_holder_name
      bank_account_bank_name
      bank_account_number
    }
  }
`);

/** The customer's account at the broker, once it has been asked for. */
export const useWSAccountInfo = () => {
  const [getWSAccountInfo, { data, loading }] = useLazyWSQuery(GET_WS_ACCOUNT_INFO, {
    variables: { c_holding: true, s_holding: true },
  });
  const accountInfo = data?.get_stock_trading_account ?? undefined;
  return { accountInfo, state: readStateOf(accountInfo, loading), getWSAccountInfo };
};
