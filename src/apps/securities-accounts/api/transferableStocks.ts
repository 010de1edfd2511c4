import { askStock, stockGraphql } from '@/core/graphql';

const GET_RODIZO_STOCK_TRANSFER_LIST = stockGraphql(`
  query st_partner_internal_stock_transfer_list($subAccountNo: String!) {
    st_partner_internal_stock_transfer_list(subAccountNo: $subAccountNo) {
      ... on StPartnerSubAccountNotFoundError {
        error_message
      }
      ... on StPartnerInternalStockTransferListResult {
        internal_stock_transfer_list {
          stock_code
          sub_account
          can_transfer_quantity
        }
      }
    }
  }
`);

/** How many shares can move to another sub-account, by stock; nothing when it can't be read. */
export const getRodizoStockTransferList = async (subAccountNo: string) => {
  const { data } = await askStock(GET_RODIZO_STOCK_TRANSFER_LIST, { variables: { subAccountNo } });
  const answer = data?.st_partner_internal_stock_transfer_list;
  if (!answer) return undefined;
  const list = 'internal_stock_transfer_list' in answer ? answer.internal_stock_transfer_list : [];
  return new Map(
    (list ?? [])
      .map(({ stock_code, can_transfer_quantity }) => [stock_code ?? '', can_transfer_quantity ?? 0] as const)
      .filter(([, quantity]) => quantity > 0),
  );
};
