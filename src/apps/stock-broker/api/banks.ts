/*
 * Reads the banks and branches that take deposits for the broker, but only once getBanks is
 * called.
 */
import { useLazyWSQuery, wsGraphql, type ResultOf } from '@/core/graphql';
import { readStateOf } from '@/core/utils';

const GET_WS_DEPOSIT_BANK_INFO = wsGraphql(`
  query getDepositBankInfo {
    get_bank_list {
      docs { code name bank_name base64Logo branch { province bankAccount branchName } }
    }
  }
`);

type Banks = NonNullable<ResultOf<typeof GET_WS_DEPOSIT_BANK_INFO>['get_bank_list']>['docs'];
export type DepositBank = NonNullable<Banks>[number];
export type DepositBranch = NonNullable<DepositBank['branch']>[number];

/** Where the broker takes deposits. */
export const useDepositBanks = () => {
  const [getBanks, { data, loading }] = useLazyWSQuery(GET_WS_DEPOSIT_BANK_INFO);
  // A null from the server becomes undefined, so callers and readStateOf know a single value for a
  // missing list.
  const banks = data?.get_bank_list?.docs ?? undefined;
  return { banks, state: readStateOf(banks, loading), getBanks };
};
