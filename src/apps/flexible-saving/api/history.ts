import { appGraphql, type ResultOf } from '@/core/graphql';
import { usePaginatedList } from '@/core/hooks';
import { MOVEMENT_FIELDS } from './transactions';

const GET_TRANSACTION_HISTORY = appGraphql(`
  query ($page: Int, $limit: Int) {
    groupTransactions(
      input: {
        page: $page
        limit: $limit
        filter: {
          types: ["income", "outcome"]
          statuses: ["success", "failed"]
          description: [
            "saving_withdraw_to_insurance"
            "savings"
            "savings_withdrawal"
            "saving_withdraw_to_mutual_fund"
            "savings_interest"
            "savings_management_fee"
            "saving_withdraw_to_stock"
            "saving_withdraw_to_term_savings"
            "saving_settlement"
            "convert_from_mf"
            "saving_reinvest"
            "ts_reinvest"
            "ts_invest"
            "adjusted_balance"
            "saving_withdraw_to_group_savings"
            "savings_deposit_from_group_savings_deactivate_at_cp_start"
            "savings_deposit_from_group_savings_withdraw_early"
            "savings_deposit_from_group_savings_user_triggered"
            "savings_deposit_from_group_savings_settle_group"
            "cd_reinvest"
            "saving_withdraw_to_gap_deduction"
            "convert_from_st"
          ]
        }
      }
    ) {
      total
      docs {
        transaction_id
        ${MOVEMENT_FIELDS}
      }
    }
  }
`);

export type HistoryRow = NonNullable<
  NonNullable<ResultOf<typeof GET_TRANSACTION_HISTORY>['groupTransactions']>['docs']
>[number];

/** What has moved the flexible balance, page by page. */
export const useGetTransactionHistory = ({ limit = 20 }: { limit?: number } = {}) =>
  usePaginatedList(GET_TRANSACTION_HISTORY, {
    limit,
    parseVariables: (page, count) => ({ page, limit: count }),
    parseData: ({ groupTransactions }) => groupTransactions,
  });
