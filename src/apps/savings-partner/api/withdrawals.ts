// Money out of a contract: what it pays, the request, and the code that confirms it.
import { askStock, stockGraphql, type ResultOf } from '@/core/graphql';

const GET_SAVINGS_CONTRACT_TERMINATION_INFO = stockGraphql(`
  query savings_termination_info($contract_id: ID!) {
    savings_termination_info(contract_id: $contract_id) {
      amount
      profit
      penalty_rate
      net_income
      tax_amount
      tax_rate
      interest_rate
    }
  }
`);

/** What a contract pays when it is settled now; nothing when the partner doesn't tell. */
export const getSavingsContractTerminationInfo = async (contract_id: string) => {
  const { data } = await askStock(GET_SAVINGS_CONTRACT_TERMINATION_INFO, { variables: { contract_id } });
  return data?.savings_termination_info?.amount ? data.savings_termination_info : undefined;
};

const GET_SAVINGS_CONTRACT_WITHDRAW_INFO = stockGraphql(`
  query savings_withdrawal_info($contractId: ID!, $amount: Float!) {
    savings_withdrawal_info(contract_id: $contractId, amount: $amount) {
      amount
      profit
      penalty_rate
      contract_amount
    }
  }
`);

/** What a part of a contract pays when it is taken out now; nothing when it can't be. */
export const getSavingsContractWithdrawInfo = async (contractId: string, amount: number) => {
  const { data } = await askStock(GET_SAVINGS_CONTRACT_WITHDRAW_INFO, { variables: { contractId, amount } });
  return data?.savings_withdrawal_info?.amount ? data.savings_withdrawal_info : undefined;
};

/** Asks for a part of a contract or for all of it; the partner sends a code. Sent again, it only sends a new one. */
export const SAVING_WITHDRAW_CONTRACT = stockGraphql(`
  mutation savings_withdraw($input: SavingsWithdrawContractInput!) {
    savings_withdraw_contract(input: $input) {
      status
      error_message
    }
  }
`);

export const SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT = stockGraphql(`
  mutation savings_confirm_withdrawal_contract($input: SavingsConfirmWithdrawContractInput!) {
    savings_confirm_withdrawal_contract(input: $input) {
      status
      error_message
      transaction {
        id
        created_at
        amount
        contract {
          ... on SavingsContract {
            product {
              name
            }
          }
        }
      }
    }
  }
`);

export type ConfirmedWithdrawal = NonNullable<
  NonNullable<
    ResultOf<typeof SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT>['savings_confirm_withdrawal_contract']
  >['transaction']
>;
