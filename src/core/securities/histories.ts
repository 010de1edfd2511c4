// What has happened on a sub-account at the partner. The partner answers whole histories, for a range of days.
import {
  ST_PARTNER_EXECUTE_TYPE,
  ST_PARTNER_ORDER_SORT,
  ST_PARTNER_ORDER_STATUS,
  RodizoSubAccountTransactionType,
} from '../constants/stock';
import { askStock, stockGraphql, type ResultOf } from '../graphql';
import {
  GET_RODIZO_CASH_TRANSACTION_LIST,
  GET_RODIZO_OPEN_ORDER_TRANSACTION_LIST,
  GET_RODIZO_ORDER_TRANSACTION_LIST,
} from '../stock';

/** Days as "DD/MM/YYYY". */
export interface DateRange {
  startDate: string;
  endDate: string;
}

const GET_RODIZO_INTERNAL_STOCK_TRANSFER_HISTORY = stockGraphql(`
  query st_partner_internal_stock_transfer_history(
    $sub_account_no: String!
    $from_date: String!
    $to_date: String!
  ) {
    st_partner_internal_stock_transfer_history(
      input: { sub_account_no: $sub_account_no, from_date: $from_date, to_date: $to_date }
    ) {
      ... on StPartnerGetInternalStockTransferHistoryError { error_message }
      ... on StPartnerGetInternalStockTransferHistoryResult {
        stock_transfer_history {
          sub_account
          transaction_date
          transaction_time
          transaction_name
          stock_code
          quantity
          receive_sub_account
          receive_account_name
          description
        }
      }
    }
  }
`);

type Transfers = NonNullable<
  ResultOf<typeof GET_RODIZO_INTERNAL_STOCK_TRANSFER_HISTORY>['st_partner_internal_stock_transfer_history']
>;
type Movements = NonNullable<
  ResultOf<typeof GET_RODIZO_CASH_TRANSACTION_LIST>['st_partner_sub_account_transactions']
>;
type RowOf<Answer, List extends string> =
  Extract<Answer, Record<List, unknown>> extends Record<List, infer Rows>
    ? NonNullable<Rows> extends readonly (infer Row)[]
      ? Row
      : never
    : never;

export type PartnerTransfer = RowOf<Transfers, 'stock_transfer_history'>;
export type PartnerMovement = RowOf<Movements, 'sub_account_transactions'>;

/** The partner leaves out an empty list. Nothing stands for one that can't be read. */
const listed = <Row>(rows?: readonly Row[] | null): readonly Row[] | undefined => (rows === null ? [] : rows);

export const readPartnerOrders = async (sub_account: string, { startDate, endDate }: DateRange) => {
  const input = {
    sub_account,
    start_date: startDate,
    end_date: endDate,
    from: 0,
    to: 1000,
    execute_type: ST_PARTNER_EXECUTE_TYPE.ALL,
    order_status: ST_PARTNER_ORDER_STATUS.ALL,
    sort: ST_PARTNER_ORDER_SORT.LAST_DATE,
  };
  const { data } = await askStock(GET_RODIZO_ORDER_TRANSACTION_LIST, { variables: { input } });
  return listed(data?.st_partner_order_history?.st_partner_orders);
};

/** The newest first; the partner answers them the other way round. */
export const readPartnerMovements = async (sub_account: string, { startDate, endDate }: DateRange) => {
  const transaction_type = RodizoSubAccountTransactionType.ALL;
  const input = { sub_account, from_date: startDate, to_date: endDate, transaction_type };
  const { data } = await askStock(GET_RODIZO_CASH_TRANSACTION_LIST, { variables: { input } });
  const answer = data?.st_partner_sub_account_transactions;
  return answer && 'sub_account_transactions' in answer
    ? listed(answer.sub_account_transactions)?.toReversed()
    : undefined;
};

const yearFirst = (day: string) => day.split('/').toReversed().join('-');

export const readPartnerTransfers = async (sub_account_no: string, { startDate, endDate }: DateRange) => {
  const variables = { sub_account_no, from_date: yearFirst(startDate), to_date: yearFirst(endDate) };
  const { data } = await askStock(GET_RODIZO_INTERNAL_STOCK_TRANSFER_HISTORY, { variables });
  const answer = data?.st_partner_internal_stock_transfer_history;
  return answer && 'stock_transfer_history' in answer ? listed(answer.stock_transfer_history) : undefined;
};

/** The orders that still wait for the market. */
export const readPartnerOpenOrders = async (sub_account: string) => {
  const { data } = await askStock(GET_RODIZO_OPEN_ORDER_TRANSACTION_LIST, { variables: { sub_account } });
  return listed(data?.st_partner_open_order_history?.st_partner_orders);
};
