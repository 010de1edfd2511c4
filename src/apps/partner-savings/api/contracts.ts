import { askStock, mustRead, stockGraphql, tellStock, type ResultOf, type VariablesOf } from '@/core/graphql';
import { inDong } from '@/core/utils';
import { outcomeOf, tellOnce } from './outcome';

const CONTRACT_FIELDS = `
  id
  created_at
  updated_at
  amount
  available_amount
  estimated_profit
  matured_at
  maturity_date
  approved_at
  terminated_at
  status
  interest_rate
  code
  promotion_rate
  penalty_rate
  product {
    id
    partner_id
    name
    code
    status
    logo_url
    rates {
      duration
      duration_unit
      rate
      type
    }
  }
`;

const GET_SAVINGS_CONTRACTS = stockGraphql(`
  query savings_contracts(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: SavingsContractSortKeys
    $query: String
  ) {
    savings_contracts(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        ${CONTRACT_FIELDS}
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

export const SavingsContractStatus = {
  /** Not paid yet. */
  NEW: 'NEW',
  /** Paid, and waiting for the partner. */
  PROCESSING: 'PROCESSING',
  /** Running. */
  APPROVED: 'APPROVED',
  MATURITY: 'MATURITY',
  TERMINATED: 'TERMINATED',
  EXPIRED: 'EXPIRED',
  FAILED: 'FAILED',
} as const;

type Contracts = NonNullable<ResultOf<typeof GET_SAVINGS_CONTRACTS>['savings_contracts']>;
export type SavingsContract = NonNullable<Contracts['nodes']>[number];

interface Wanted {
  /** Of any kind without them. */
  statuses?: readonly (keyof typeof SavingsContractStatus)[];
  first?: number;
  after?: string;
}

/** The customer's contracts, the newest first; nothing when they can't be read. */
export const getSavingsContracts = async ({ statuses, first = 10, after }: Wanted = {}) => {
  const query = statuses && `status:${statuses.join()}`;
  const variables = { first, after, query, reverse: true, sort_keys: 'CREATED_AT' } as const;
  const { data } = await askStock(GET_SAVINGS_CONTRACTS, { variables });
  return data?.savings_contracts ?? undefined;
};

const GET_SAVINGS_CONTRACT = stockGraphql(`
  query savings_contract($contractId: ID!) {
    savings_contract(contractId: $contractId) {
      ... on SavingsContract {
        ${CONTRACT_FIELDS}
        max_interest_rate
      }
    }
  }
`);

/** Nothing when it can't be read, or is not the customer's. */
export const getSavingsKafiContract = async (contractId: string) => {
  const { data } = await askStock(GET_SAVINGS_CONTRACT, { variables: { contractId } });
  return data?.savings_contract?.id ? data.savings_contract : undefined;
};

const SAVINGS_OPEN_CONTRACT = stockGraphql(`
  mutation savings_open_contract($input: SavingsOpenContractInput!) {
    savings_open_contract(input: $input) {
      status
      error_message
      contract {
        id
        created_at
        updated_at
        available_amount
        estimated_profit
        matured_at
        approved_at
        terminated_at
        status
      }
    }
  }
`);

type NewContract = VariablesOf<typeof SAVINGS_OPEN_CONTRACT>['input'];

interface Opened {
  contract: {
    id: string;
    /** Told of a contract that was looked for: it may be one of before, which was paid in another way. */
    isUnpaid?: boolean;
  } | null;
}

/** Opens a contract once, unless its offer is over; answers its id. */
export const openContract = (input: NewContract, isOfferOn?: () => Promise<boolean>) =>
  tellOnce<Opened>(
    async (context) =>
      outcomeOf(
        await tellStock(SAVINGS_OPEN_CONTRACT, { input }, context),
        (data) => data.savings_open_contract,
      ),
    async (isNew) => {
      const contract = mustRead(await getSavingsContracts()).nodes?.find(
        ({ id, product, amount, created_at }) =>
          product?.id === input.product_id && amount === input.amount && isNew(created_at, id),
      );
      return contract && { contract: { id: contract.id, isUnpaid: contract.status === 'NEW' } };
    },
    ({ contract }) => contract?.id,
    // The first one may have used up the promotion, and the money on the account.
    {
      beside: ['promotion_code', 'payment_method'],
      isStillPossible: isOfferOn,
      again: { kind: 'deposit', what: inDong(input.amount) },
    },
  );

/** Tells what the partner decides on a contract. */
export const SAVINGS_CONTRACT_STATUS_CHANGED = stockGraphql(`
  subscription savings_contract_status_changed($contract_id: ID!) {
    savings_contract_status_changed(id: $contract_id) {
      id
      status
    }
  }
`);
