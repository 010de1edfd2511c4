// What the customer holds of funds with us.
import { MF_ORDER_LIST_ITEM_FIELDS } from '@/core/funds';
import { appGraphql, client } from '@/core/graphql';
import { showApiError } from '@/core/toast';
import { docsIn } from '@/core/utils';

const ORDERS = `docs { ${MF_ORDER_LIST_ITEM_FIELDS} }` as const;

const PENDING = 'statuses: ["waiting", "blocked", "submitted", "traded"]' as const;
/** With what is sold and not paid out yet: the total counts it. */
const UNFINISHED = 'statuses: ["waiting", "blocked", "submitted", "traded", "withdrawing"]' as const;
const FINISHED = 'statuses: ["success", "withdrawing"]' as const;

/** `type`: "active" for what the customer holds, "sold" for what is sold. */
const GET_ACCOUNTS = appGraphql(`
  query mutual_fund_holdings($type: String) {
    mutual_fund_accounts(
      input: { page: 1, limit: 100, filter: { statuses: ["active"], account_type: $type } }
    ) {
      docs {
        id
        total_units
        total_profit
        profit_rate
        current_value
        net_profit {
          amount
          rate
        }
        trade_orders(input: { filter: { ${UNFINISHED} } }) {
          total_sell_amount
          total_sell_profit_amount
          total_deposit_amount
          ${ORDERS}
        }
        asset {
          id
          code
          issuer {
            image
            name
          }
        }
      }
    }
  }
`);

export const readAccounts = async (type: 'active' | 'sold', isSilent: boolean) => {
  try {
    const { data } = await client.query({ query: GET_ACCOUNTS, variables: { type } });
    return docsIn(data?.mutual_fund_accounts);
  } catch (error) {
    if (!isSilent) showApiError(error);
    return undefined;
  }
};

const GET_MF_ACCOUNT_DETAIL = appGraphql(`
  query mutual_fund_account_detail($id: ID) {
    mutual_fund_account(input: { id: $id }) {
      id
      total_units
      total_profit
      current_value
      asset {
        id
        code
        name
        latest_unit_price {
          unit_price
          date
        }
      }
      orders_waiting: trade_orders(input: { filter: { ${PENDING} } }) {
        ${ORDERS}
      }
      orders_history: trade_orders(input: { filter: { ${FINISHED} }, page: 1, limit: 5 }) {
        ${ORDERS}
        total
      }
    }
  }
`);

export const readAccount = async (id: string, isSilent: boolean) => {
  try {
    const { data } = await client.query({ query: GET_MF_ACCOUNT_DETAIL, variables: { id } });
    return data?.mutual_fund_account;
  } catch (error) {
    if (!isSilent) showApiError(error);
    return undefined;
  }
};

export const GET_MF_ACCOUNT_ORDER_HISTORY = appGraphql(`
  query mutual_fund_account_orders($id: ID, $page: Int, $limit: Int) {
    mutual_fund_account(input: { id: $id }) {
      trade_orders(input: { filter: { ${FINISHED} }, page: $page, limit: $limit }) {
        ${ORDERS}
        total
      }
    }
  }
`);

/** For the units of a sale. */
export const GET_MF_TO_SELL = appGraphql(`
  query mutual_fund_to_sell($id: ID) {
    mutual_fund_account(input: { id: $id }) {
      id
      total_units
      asset {
        code
        min_sell_units
        issuer {
          image
        }
        latest_unit_price {
          unit_price
        }
        growth_rates_by_months {
          value
        }
      }
    }
  }
`);

/** For the confirmation of a sale. */
export const GET_MF_SELL_DETAIL = appGraphql(`
  query mutual_fund_sold($id: ID) {
    mutual_fund_account(input: { id: $id }) {
      id
      selling_fee_rate {
        unit
        fee_rate
      }
      asset {
        code
        trade_schedule
        next_sell_time {
          confirmed_at
        }
        latest_unit_price {
          unit_price
        }
        sell_fee_rate {
          value
          from_days
          to_days
        }
      }
    }
  }
`);
