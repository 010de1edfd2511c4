import { appGraphql, client, sendOnce, useWQuery, type ResultOf } from '@/core/graphql';
import { showApiError } from '@/core/toast';

export enum InvestmentPackageStatus {
  PENDING = 'PENDING',
  NEW = 'NEW',
  BOOKED = 'BOOKED',
  PAYING_INSTALLMENTS = 'PAYING INSTALLMENTS',
  ACTIVE = 'ACTIVE',
  PURCHASED = 'PURCHASED',
  COMPLETED = 'COMPLETED',
}

export const INVESTMENT_PACKAGES = appGraphql(`
  query investment_packages($page: Int, $limit: Int, $filter: InvestmentPackageFilterInput) {
    investment_packages(input: { page: $page, limit: $limit, filter: $filter }) {
      docs {
        id
        package_id
        amount
        paid_amount
        interest_amount
        num_of_shares
        offer {
          property {
            name
            featured_image
          }
        }
      }
      total
    }
  }
`);

export const INVESTMENT_PACKAGE = appGraphql(`
  query real_estate_package($id: ID) {
    investment_package(input: { id: $id }) {
      id
      amount
      paid_amount
      interest_amount
      num_of_shares
      package_id
      prefix_package_id
      offer {
        property_price
        num_of_shares
        property {
          name
          featured_image
        }
      }
      pay_once
      profit_commit
      interest_amount_term_end
      management_fee
      management_fee_schedule {
        id
        date
        amount
        status
      }
      installments {
        id
        date
        amount
        total
        pending
      }
      transactions {
        id
        created_at
        amount
        status
        description
        reward_amount
        booking
      }
    }
  }
`);

export type PackageDetail = NonNullable<ResultOf<typeof INVESTMENT_PACKAGE>['investment_package']>;

export const readPackage = async (id: string, isRepeated = false) => {
  try {
    const { data } = await client.query({ query: INVESTMENT_PACKAGE, variables: { id } });
    return data?.investment_package;
  } catch (error) {
    if (!isRepeated) showApiError(error);
    return undefined;
  }
};

const PAY_INSTALLMENT = appGraphql(`
  mutation pay_installment(
    $id: ID
    $schedule_id: String
    $management_fee_schedule_id: String
    $use_reward: Boolean
  ) {
    pay_installment(
      input: {
        id: $id
        schedule_id: $schedule_id
        management_fee_schedule_id: $management_fee_schedule_id
        use_reward: $use_reward
      }
    ) {
      id
      package_id
      prefix_package_id
      transactions {
        id
        amount
        status
        reward_amount
        description
      }
    }
  }
`);

interface PaymentWish {
  id: string;
  schedule_id?: string;
  management_fee_schedule_id?: string;
  use_reward: boolean;
}

type Payment = Pick<PackageDetail, 'prefix_package_id'> & {
  transactions:
    | { id: string | null; status: string | null; amount: number | null; reward_amount: number | null }[]
    | null;
};

/** What is still to be paid of all that was asked for. */
export const openTransactions = <One extends { status: string | null }>(
  transactions?: readonly One[] | null,
) => (transactions ?? []).filter(({ status }) => status?.toUpperCase() === 'NEW');

/** Asks for the money of an instalment, a fee or both. */
export const payInstallment = (wish: PaymentWish) =>
  sendOnce<Payment>(
    async (context) => {
      const { data } = await client.mutate({ mutation: PAY_INSTALLMENT, variables: wish, context });
      return data?.pay_installment;
    },
    async (isNew) => {
      const { data } = await client.query({ query: INVESTMENT_PACKAGE, variables: { id: wish.id } });
      const found = data?.investment_package;
      return openTransactions(found?.transactions).some(({ created_at, id }) => isNew(created_at, id))
        ? found
        : undefined;
    },
    { idsOf: ({ transactions }) => openTransactions(transactions).map(({ id }) => id) },
  );

const TRANSACTIONS = appGraphql(`
  query package_transactions($id: ID) {
    investment_package(input: { id: $id }) {
      package_id
      transactions {
        id
        transaction_id
        transaction_type
        approved_date
        created_at
        amount
        status
        description
      }
    }
  }
`);

export type PackageTransaction = NonNullable<
  NonNullable<ResultOf<typeof TRANSACTIONS>['investment_package']>['transactions']
>[number];

export const useTransactions = (id: string, onRead: (transactions: PackageTransaction[]) => void) =>
  useWQuery(TRANSACTIONS, {
    variables: { id },
    onCompleted: ({ investment_package }) => onRead(investment_package?.transactions ?? []),
  });
