// Money out of a contract: what it pays, the request, and the code that confirms it.
import { askStock, mustRead, stockGraphql, tellStock, type IsNew } from '@/core/graphql';
import { getKafiAccountTransactions } from '@/core/partner-savings';
import { inDong } from '@/core/utils';
import { outcomeOf, tellOnce } from './outcome';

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

const SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT = stockGraphql(`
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

/** What was asked for from a contract, the last first; nothing when it can't be read. */
const getRequests = async (contractId: string, first: number, types = 'WITHDRAWAL,TERMINATION') => {
  const query = `contractId:${contractId} type:${types}`;
  const page = await getKafiAccountTransactions({ query, first });
  return page && (page.nodes ?? []);
};

export const getLastRequest = async (contractId: string) => (await getRequests(contractId, 1))?.[0];

export const SUBCRIBE_SAVING_TRANSACTION_STATUS_CHANGED = stockGraphql(`
  subscription savings_transaction_status_changed($contractId: ID!) {
    savings_transaction_status_changed(contract_id: $contractId) {
      id
      status
    }
  }
`);

const SAVING_WITHDRAW_CONTRACT_BY_PIN = stockGraphql(`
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

const CREATE_SETTLE_REQUEST = stockGraphql(`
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

interface Amounts {
  amount: number | null;
  initial_amount: number | null;
}

/** The partner may name the principal of a settlement alone. */
const askedFor = ({ initial_amount, amount }: Amounts) => initial_amount ?? amount;

/** The request that has just been made, if the partner has it: without an amount, the one that ends the contract. */
const findRequest =
  (contractId: string, amount?: number) =>
  async (isNew: IsNew): Promise<Asked | undefined> => {
    const isEnd = amount === undefined;
    const requests = await getRequests(contractId, 5, isEnd ? 'TERMINATION' : undefined);
    const transaction = mustRead(requests).find(
      (one) => (isEnd || askedFor(one) === amount) && isNew(one.created_at, one.id),
    );
    return transaction && { transaction };
  };

/** A request for money, with what its answer has told of it. */
export interface Requested {
  id: string;
  created_at?: string | null;
  amount?: number | null;
  contract?: { product?: { name: string | null } | null } | null;
}

interface Asked {
  transaction?: Requested | null;
}

const idOf = ({ transaction }: Asked) => transaction?.id;

const withdrawalOf = (amount: number) => ({ kind: 'withdrawal', what: inDong(amount) }) as const;

/** The partner has the right code, whatever it has decided since. */
export const isConfirmed = (request?: { status: string | null }) =>
  !!request && ['PENDING', 'SUCCESS', 'FAILED'].includes(request.status ?? '');

/** Confirms what was asked for last. */
export const confirmByCode = (contract_id: string, amount: number, otp: string) =>
  tellOnce<Asked>(
    async (context) =>
      outcomeOf(
        await tellStock(SAVINGS_CONFIRM_WITHDRAWAL_CONTRACT, { input: { contract_id, otp } }, context),
        (data) => data.savings_confirm_withdrawal_contract,
      ),
    async (isNew) => {
      const transaction = mustRead(await getRequests(contract_id, 5)).find(
        (one) => askedFor(one) === amount && isConfirmed(one) && isNew(one.updated_at, one.id),
      );
      return transaction && { transaction };
    },
    idOf,
    { about: amount, beside: ['otp'], again: withdrawalOf(amount) },
  );

/**
 * Takes a part of a contract out, or all of it, on the customer's PIN, which was checked just before. The money goes into
 * flexible savings.
 */
export const withdrawByPin = (contract_id: string, amount: number) =>
  tellOnce<Asked>(
    async (context) => {
      const variables = { contract_id, amount, receive_method: 'FLEXIBLE_SAVING' } as const;
      return outcomeOf(
        await tellStock(SAVING_WITHDRAW_CONTRACT_BY_PIN, variables, context),
        (data) => data.saving_withdraw_contract,
      );
    },
    findRequest(contract_id, amount),
    idOf,
    { again: withdrawalOf(amount) },
  );

/** Ends a contract in the same way. */
export const settleByPin = (contract_id: string) =>
  tellOnce<object>(
    async (context) => {
      const variables = { contract_id, receive_method: 'FLEXIBLE_SAVING' } as const;
      return outcomeOf(
        await tellStock(CREATE_SETTLE_REQUEST, variables, context),
        (data) => data.saving_settle_contract,
      );
    },
    findRequest(contract_id),
    // It ends once.
    () => undefined,
  );
