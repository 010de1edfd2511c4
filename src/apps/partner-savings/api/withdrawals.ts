// Money out of a contract: what it pays, the request, and the code that confirms it.
import { askStock, stockGraphql } from '@/core/graphql';
import { getKafiAccountTransactions } from '@/core/partner-savings';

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
      }
    }
  }
`);

/** The last that was asked for from a contract; nothing when it can't be read. */
export const getLastRequest = async (contractId: string) => {
  const query = `contractId:${contractId} type:WITHDRAWAL,TERMINATION`;
  return (await getKafiAccountTransactions({ query, first: 1 }))?.nodes?.[0];
};

export const SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED = stockGraphql(`
  subscription savings_transaction_status_changed($contractId: ID!) {
    savings_transaction_status_changed(contract_id: $contractId) {
      id
      status
    }
  }
`);

/** Takes a part of a contract out, or all of it, on the customer's PIN, which was checked just before. */
export const SAVING_WITHDRAW_CONTRACT_BY_PIN = stockGraphql(`
  mutation saving_withdraw_contract($contract_id: ID!, $amount: Float!, $receive_method: ReceiveMethod!) {
    saving_withdraw_contract(
      contract_id: $contract_id
      amount: $amount
      receive_method: $receive_method
    ) {
      status
      error_message
      transaction {
        id
        amount
      }
    }
  }
`);

export const CREATE_SETTLE_REQUEST = stockGraphql(`
  mutation create_settle_request($contract_id: ID!, $receive_method: ReceiveMethod!) {
    saving_settle_contract(contract_id: $contract_id, receive_method: $receive_method) {
      status
      error_message
      contract {
        id
      }
    }
  }
`);
