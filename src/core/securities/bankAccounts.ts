import { useCallback } from 'react';
import { stockGraphql, useLazyStockQuery } from '../graphql';

const GET_RODIZO_BENEFICIARY_BANK_ACCOUNTS = stockGraphql(`
  query st_partner_beneficiary_bank_accounts {
    st_partner_beneficiary_bank_accounts {
      sub_account
      bank_name
      short_bank_name
      full_name
      bank_account
      bank_id
    }
  }
`);

/** The bank accounts to which the partner securities firm pays; none before an answer and after a failure. */
export const useRodizoBankAccounts = () => {
  const [read, { data, loading }] = useLazyStockQuery(GET_RODIZO_BENEFICIARY_BANK_ACCOUNTS);
  const getRodizoBeneficiaryBankAccounts = useCallback(() => read(), [read]);
  const bankAccounts = data?.st_partner_beneficiary_bank_accounts ?? [];
  return { getRodizoBeneficiaryBankAccounts, bankAccounts, isUnread: !loading && !data };
};
