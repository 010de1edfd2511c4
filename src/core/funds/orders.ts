// What the customer holds and has ordered at the fund partner.
import { askStock, stockGraphql, useLazyStockQuery, type ResultOf, type VariablesOf } from '../graphql';
import { store } from '../state';
import { updateDCPortfolios } from '../state/slices/dcAccount';
import { readStateOf } from '../utils';
import { FUND_FIELDS, partnerId } from './partner';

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

const ORDER_FIELDS = `
  id
  created_at
  portfolio_id
  type
  nav
  order_amount
  order_quantity
  matching_amount
  matching_quantity
  fee_amount
  tax
  receive_amount
  cash_date
  trading_date
  cut_off_time
  status
  payment_target
`;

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
        ${ORDER_FIELDS}
        income_transaction { received_at }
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

const GET_MF_DC_ORDER_DETAIL = stockGraphql(`
  query mf_partner_order($order_id: ID!) {
    mf_partner_order(order_id: $order_id) {
      ... on MfPartnerOrder {
        ${ORDER_FIELDS}
        income_transaction {
          id
          transfer_id
          transfer_message
          received_at
          amount
        }
        outcome_transaction {
          id
          dest_account_number
          dest_account_owner
          dest_bank_name
          transfer_message
          amount
        }
      }
    }
  }
`);

const HOLDING_FIELDS = `
  id
  profit
  profit_percent
  balance_quantity
  available_quantity
  blocked_quantity
  nav
  total_pending_subscription_amount
  total_pending_subscription_quantity
  total_pending_redemption_amount
  total_pending_redemption_quantity
  fund { ${FUND_FIELDS} }
`;

const MF_DC_GET_USER_FUND_PORTFOLIOS = stockGraphql(`
  query mf_partner_user_portfolios($partner_id: ID!) {
    mf_partner_user_portfolios(partner_id: $partner_id) { ${HOLDING_FIELDS} }
  }
`);

const MF_DC_GET_USER_FUND_PORTFOLIO = stockGraphql(`
  query mf_partner_user_portfolio($partner_id: ID!, $fund_id: ID!) {
    mf_partner_user_portfolio(partner_id: $partner_id, fund_id: $fund_id) {
      ... on MfPartnerUserPortfolio { ${HOLDING_FIELDS} }
      ... on MfPartnerUserPortfolioNotFoundError { error_message }
    }
  }
`);

type Orders = NonNullable<ResultOf<typeof GET_DC_ORDERS>['mf_partner_orders']>;
type Holdings = NonNullable<ResultOf<typeof MF_DC_GET_USER_FUND_PORTFOLIOS>['mf_partner_user_portfolios']>;

/** A subscription or redemption at the fund partner. */
export type MfPartnerOrder = NonNullable<Orders['nodes']>[number];
/** The same with its payments. */
export type MfPartnerOrderDetail = Extract<
  ResultOf<typeof GET_MF_DC_ORDER_DETAIL>['mf_partner_order'],
  { id: string }
>;
/** What the customer holds of one fund at the fund partner. */
export type FundPartnerHolding = Holdings[number];

type Payment = Pick<MfPartnerOrder, 'status' | 'payment_target'> & {
  income_transaction?: { received_at: string | null } | null;
};

/**
 * Whether the money for a subscription is there. What goes through our accounts is under way once it is paid; what is paid
 * straight to the partner may be under way there before that.
 */
export const isSubscriptionPaid = ({ status, payment_target, income_transaction }: Payment) =>
  status === MFDCPartnerOrderStatus.SUCCESS ||
  !!income_transaction?.received_at ||
  (status === MFDCPartnerOrderStatus.PROCESSING && payment_target === MFDCPaymentTarget.INTERNAL);

/** Whether a subscription waits for the customer's transfer. */
export const awaitsPayment = (order: Payment) =>
  (order.status === MFDCPartnerOrderStatus.NEW || order.status === MFDCPartnerOrderStatus.PROCESSING) &&
  !isSubscriptionPaid(order);

const NO_ORDERS: MfPartnerOrder[] = [];
const NO_HOLDINGS: FundPartnerHolding[] = [];

const pageVariables = ({ first = 10, ...rest }: VariablesOf<typeof GET_DC_ORDERS>) => ({
  first,
  reverse: true,
  sort_keys: 'CREATED_AT' as const,
  ...rest,
});

/** A page of the customer's orders at the fund partner, the newest first; nothing when it can't be read. */
export const readDCOrders = async (wanted: VariablesOf<typeof GET_DC_ORDERS> = {}) => {
  const { data } = await askStock(GET_DC_ORDERS, { variables: pageVariables(wanted) });
  return data?.mf_partner_orders ?? undefined;
};

/** The customer's orders at the fund partner, the newest first. */
export const useDCOrders = () => {
  const [load, { data, loading }] = useLazyStockQuery(GET_DC_ORDERS);
  const getDCOrders = (wanted: VariablesOf<typeof GET_DC_ORDERS> = {}) =>
    load({ variables: pageVariables(wanted) });
  const { nodes, page_info: pageInfo } = data?.mf_partner_orders ?? {};
  const state = readStateOf(data?.mf_partner_orders, loading);
  return { orders: nodes ?? NO_ORDERS, pageInfo, loading, state, getDCOrders };
};

/** One order; nothing when it can't be read or is not the customer's. */
export const readDCOrder = async (order_id: string): Promise<MfPartnerOrderDetail | undefined> => {
  const { data } = await askStock(GET_MF_DC_ORDER_DETAIL, { variables: { order_id } });
  const order = data?.mf_partner_order;
  return order && 'id' in order ? order : undefined;
};

/** Whether there are units, or money for some. Whoever has sold everything may still be told of a holding. */
export const isHeldAtPartner = ({
  balance_quantity,
  total_pending_subscription_amount,
}: Pick<FundPartnerHolding, 'balance_quantity' | 'total_pending_subscription_amount'>) =>
  !!balance_quantity || !!total_pending_subscription_amount;

interface Told {
  data?: { mf_partner_user_portfolios?: FundPartnerHolding[] | null } | null;
  error?: unknown;
}

/**
 * The store's totals follow what was read. Whoever has sold everything holds nothing, and a server may leave out the list
 * of who does; nothing is answered when it failed.
 */
const keep = ({ data, error }: Told) => {
  if (!data || error) return undefined;
  const portfolios = data.mf_partner_user_portfolios ?? [];
  store.dispatch(updateDCPortfolios({ portfolios: portfolios.filter(isHeldAtPartner) }));
  return portfolios;
};

/** Reads what the customer holds at the fund partner, into the store, too; nothing when that fails. */
export const getMFDCPortfolios = async () => {
  const partner_id = await partnerId();
  if (!partner_id) return undefined;
  return keep(await askStock(MF_DC_GET_USER_FUND_PORTFOLIOS, { variables: { partner_id } }));
};

/** What the customer holds at the fund partner; it also goes to the store. */
export const useDCUserFundPortfolios = () => {
  const [load, { data, loading }] = useLazyStockQuery(MF_DC_GET_USER_FUND_PORTFOLIOS);
  const getDCUserFundPortfolios = async ({ variables }: { variables: { partner_id: string } }) => {
    const answer = await load({ variables });
    keep(answer);
    return answer;
  };
  return { portfolios: data?.mf_partner_user_portfolios ?? NO_HOLDINGS, loading, getDCUserFundPortfolios };
};

/** What the customer holds of one fund: null for nothing, undefined when it can't be read. */
export const getDCUserFundPortfolio = async (
  fund_id: string,
): Promise<FundPartnerHolding | null | undefined> => {
  const partner_id = await partnerId();
  if (!partner_id) return undefined;
  const { data } = await askStock(MF_DC_GET_USER_FUND_PORTFOLIO, { variables: { partner_id, fund_id } });
  const holding = data?.mf_partner_user_portfolio;
  if (!holding) return undefined;
  return 'id' in holding ? holding : null;
};
