import { useLazyWSQuery, wsGraphql } from '../graphql';
import { BROKER_ACCOUNT_FIELDS } from '../stock/brokerFields';
import { readStateOf } from '../utils/readState';

const GET_WS_ACCOUNT_INFO = wsGraphql(`
  query get_stock_account($c_holding: Boolean, $s_holding: Boolean, $limit: Int) {
    get_stock_trading_account(input: { c_holding: $c_holding, s_holding: $s_holding, limit: $limit }) {
      ${BROKER_ACCOUNT_FIELDS}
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
