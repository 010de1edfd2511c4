import {
  updateKafiAccount,
  updateKafiAccountBalance,
  type SavingsAccount,
} from '@/apps/savings-partner/state';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { store } from '../state';

const GET_SAVINGS_ACCOUNT_INFO = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount {
        id
        created_at
        updated_at
        rejected_reason
        status
        virtual_account_number
        virtual_account_bank_code
      }
      ... on SavingsAccountNotFoundError {
        error_message
      }
    }
  }
`);

const GET_SAVINGS_ACCOUNT_WITH_PORTFOLIO_INFO = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount {
        id
        created_at
        updated_at
        rejected_reason
        status
        virtual_account_number
        virtual_account_bank_code
        portfolio {
          total_amount
          total_profit
        }
      }
      ... on SavingsAccountNotFoundError {
        error_message
      }
    }
  }
`);

/** Loads the customer's account at the savings partner into the store, with its totals when these are asked for. */
export const useGetKafiAccountInfo = (withPortfolio = false) => {
  const [load, { data, loading }] = useLazyStockQuery<
    { savings_account: SavingsAccount | null },
    { partner_id: string }
  >(withPortfolio ? GET_SAVINGS_ACCOUNT_WITH_PORTFOLIO_INFO : GET_SAVINGS_ACCOUNT_INFO);

  const getSavingsKafiAccountInfo = async ({ variables }: { variables: { partner_id: string } }) => {
    const answer = await load({ variables });
    if (answer.data?.savings_account)
      store.dispatch(updateKafiAccount({ kafiAccount: answer.data.savings_account }));
    return answer;
  };

  return {
    kafiAccountInfo: data?.savings_account ?? undefined,
    loadingGetAccountInfo: loading,
    getSavingsKafiAccountInfo,
  };
};

const GET_SAVINGS_ACCOUNT_BALANCE = stockGraphql(`
  query savings_account($partner_id: ID!) {
    savings_account(partner_id: $partner_id) {
      ... on SavingsAccount {
        balance
      }
      ... on SavingsAccountNotFoundError {
        error_message
      }
    }
  }
`);

/** Loads into the store what lies in the customer's account at the savings partner and is in no contract yet. */
export const useGetKafiAccountBalance = () => {
  const [load, { data }] = useLazyStockQuery<
    { savings_account: SavingsAccount | null },
    { partner_id: string }
  >(GET_SAVINGS_ACCOUNT_BALANCE);
  const getSavingsAccountBalance = async ({ variables }: { variables: { partner_id: string } }) => {
    const answer = await load({ variables });
    store.dispatch(updateKafiAccountBalance({ balance: answer.data?.savings_account?.balance }));
    return answer;
  };
  return { getSavingsAccountBalance, balance: data?.savings_account?.balance ?? 0 };
};
