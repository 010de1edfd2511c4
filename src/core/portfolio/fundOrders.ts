import { updateDCPortfolios } from '@/apps/mutual-fund/state';
import { stockGraphql, useLazyStockQuery, type ResultOf, type VariablesOf } from '../graphql';
import { store } from '../state';

export const MFDCPartnerOrderStatus = {
  NEW: 'NEW',
  PROCESSING: 'PROCESSING',
  SUCCESS: 'SUCCESS',
  FAILED: 'FAILED',
  EXPIRED: 'EXPIRED',
} as const;
/** Whom the customer pays for a subscription. */
export const MFDCPaymentTarget = { INTERNAL: 'INTERNAL', EXTERNAL: 'EXTERNAL' } as const;
export const MFDCOrderType = { SUBSCRIPTION: 'SUBSCRIPTION', REDEMPTION: 'REDEMPTION' } as const;

const GET_DC_ORDERS = stockGraphql(`
  query mf_partner_orders(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: MfPartnerOrderSortKeys
    $query: String
  ) {
    mf_partner_orders(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        id
        created_at
        portfolio_id
        type
        order_amount
        status
        payment_target
      }
      page_info {
        start_cursor
        end_cursor
        has_next_page
        has_previous_page
      }
    }
  }
`);

const MF_DC_GET_USER_FUND_PORTFOLIOS = stockGraphql(`
  query mf_partner_user_portfolios($partner_id: ID!) {
    mf_partner_user_portfolios(partner_id: $partner_id) {
      id
      profit
      available_quantity
      nav
      total_pending_subscription_amount
      fund {
        id
        code
        name
        nav
        logo_url
      }
    }
  }
`);

type Orders = NonNullable<ResultOf<typeof GET_DC_ORDERS>['mf_partner_orders']>;
type Holdings = NonNullable<ResultOf<typeof MF_DC_GET_USER_FUND_PORTFOLIOS>['mf_partner_user_portfolios']>;

/** A subscription or redemption at the fund partner. */
export type FundPartnerOrder = NonNullable<Orders['nodes']>[number];
/** What the customer holds of one fund at the fund partner. */
export type FundPartnerHolding = Holdings[number];

const NO_ORDERS: FundPartnerOrder[] = [];
const NO_HOLDINGS: FundPartnerHolding[] = [];

/** The customer's orders at the fund partner, the newest first. */
export const useDCOrders = () => {
  const [load, { data, loading }] = useLazyStockQuery(GET_DC_ORDERS);
  const getDCOrders = ({ first = 10, ...rest }: VariablesOf<typeof GET_DC_ORDERS> = {}) =>
    load({ variables: { first, reverse: true, sort_keys: 'CREATED_AT', ...rest } });
  const { nodes, page_info: pageInfo } = data?.mf_partner_orders ?? {};
  return { orders: nodes ?? NO_ORDERS, pageInfo, loading, getDCOrders };
};

/** What the customer holds at the fund partner; holdings that are found also go to the store. */
export const useDCUserFundPortfolios = () => {
  const [load, { data, loading }] = useLazyStockQuery(MF_DC_GET_USER_FUND_PORTFOLIOS);
  const getDCUserFundPortfolios = async ({ variables }: { variables: { partner_id: string } }) => {
    const answer = await load({ variables });
    const holdings = answer.data?.mf_partner_user_portfolios;
    if (holdings?.length) store.dispatch(updateDCPortfolios({ portfolios: holdings }));
    return answer;
  };
  return { portfolios: data?.mf_partner_user_portfolios ?? NO_HOLDINGS, loading, getDCUserFundPortfolios };
};
