// What the customer owes the partner for shares on a margin sub-account.
import { askStock, stockGraphql, type ResultOf, type VariablesOf } from '@/core/graphql';
import type { DateRange } from '@/core/securities';

const GET_RODIZO_DEBT_ASSET = stockGraphql(`
  query st_partner_debt_asset($sub_account_no: String!) {
    st_partner_debt_asset(input: { sub_account_no: $sub_account_no }) {
      sub_account_id
      remain_original_loan_amount
      remain_interest_amount
      loan_custody_fee
      other_loan
      total_loan_value
      paid_amount
      rtt
      need_pay
      used_limit
    }
  }
`);

/** Nothing when it can't be read. */
export const fetchRodizoDebtAsset = async (sub_account_no: string) => {
  const { data } = await askStock(GET_RODIZO_DEBT_ASSET, { variables: { sub_account_no } });
  return data?.st_partner_debt_asset;
};
export type DebtSummary = NonNullable<Awaited<ReturnType<typeof fetchRodizoDebtAsset>>>;

const GET_RODIZO_LOAN_CONTRACTS = stockGraphql(`
  query st_partner_loan_contracts($input: GetLoanContractsInput!) {
    st_partner_loan_contracts(input: $input) {
      loan_contracts {
        sub_account_id
        loan_id
        tx_date
        due_date
        interest_rate
        remain_original_loan_amount
        remain_interest_amount
        overdue_day
        paid_amount
        status
      }
    }
  }
`);

export type LoanStatus = VariablesOf<typeof GET_RODIZO_LOAN_CONTRACTS>['input']['status'];
type Answer = NonNullable<ResultOf<typeof GET_RODIZO_LOAN_CONTRACTS>['st_partner_loan_contracts']>;
export type LoanContract = NonNullable<Answer['loan_contracts']>[number];

/** Those that were taken in these days, the last due first; nothing when they can't be read. */
export const fetchRodizoLoanContracts = async (
  sub_account_no: string,
  status: LoanStatus,
  { startDate, endDate }: DateRange,
) => {
  const input = {
    sort: 'DUEDATE_DESC',
    status,
    sub_account_no,
    from_date: startDate,
    to_date: endDate,
  } as const;
  const { data } = await askStock(GET_RODIZO_LOAN_CONTRACTS, { variables: { input } });
  const answer = data?.st_partner_loan_contracts;
  // Without a loan the list may be missing.
  return answer ? (answer.loan_contracts ?? []) : undefined;
};
