// What the fund partner keeps of the customer beside the holdings.
import { useCallback, useEffect } from 'react';
import { updateUser } from '@/apps/mutual-fund/state';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { store, useAppSelector } from '../state';

const GET_DC_BANK = stockGraphql(`
  query mf_partner_user_dc($partner_id: ID!) {
    mf_partner_user_dc(partner_id: $partner_id) {
      ... on MfPartnerUserDc {
        id
        partner_account_number
        bank_info {
          bank_name
          account_owner
          account_number
        }
      }
    }
  }
`);

const GET_DC_CONTRACT = stockGraphql(`
  query mf_partner_user_dc($partner_id: ID!) {
    mf_partner_user_dc(partner_id: $partner_id) {
      ... on MfPartnerUserDc {
        preview_contract
      }
    }
  }
`);

/** The bank account to which the fund partner pays; it is read when the screen opens. */
export const useFundPartnerBank = () => {
  const partner_id = useAppSelector(({ openROVOV }) => openROVOV.partner?.id);
  const [read] = useLazyStockQuery(GET_DC_BANK);
  useEffect(() => {
    if (!partner_id) return;
    void read({ variables: { partner_id } }).then(({ data }) => {
      const account = data?.mf_partner_user_dc;
      if (account && 'id' in account) store.dispatch(updateUser({ user: account }));
    });
  }, [partner_id, read]);
  return useAppSelector(({ dcAccount }) => dcAccount.user?.bank_info);
};

/** The contract that the customer has signed with the fund partner. */
export const useGetDCContract = () => {
  const [read, { data, loading }] = useLazyStockQuery(GET_DC_CONTRACT);
  const getContract = useCallback(() => {
    const partner_id = store.getState().openROVOV.partner?.id;
    if (partner_id) void read({ variables: { partner_id } });
  }, [read]);
  const account = data?.mf_partner_user_dc;
  const url = account && 'preview_contract' in account ? account.preview_contract : undefined;
  return { getContract, loading, url: url ?? undefined };
};
