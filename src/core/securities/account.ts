import { useCallback } from 'react';
import { setIsEnabledRodizoWithdrawal, setRodizoAccount, type RodizoAccount } from '@/apps/stock/state';
import { readRealtimeNode } from '../cloud';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { store } from '../state';

const GET_ST_PARTNER_MAIN_ACCOUNT = stockGraphql(`
  query st_partner_main_account {
    st_partner_main_account {
      id
      created_at
      updated_at
      uid
      custody_code
      status
      binding_method
      vsd_status
    }
  }
`);

/** Reads the customer's account at the partner securities firm into the store. */
export const useStockAccountStatus = () => {
  const [read] = useLazyStockQuery(GET_ST_PARTNER_MAIN_ACCOUNT);
  const fetchRodizo = useCallback(async () => {
    const { data } = await read();
    const account = data?.st_partner_main_account as RodizoAccount | null | undefined;
    if (account) store.dispatch(setRodizoAccount({ ...account, tokenExpired: false }));
  }, [read]);
  return { fetchRodizo };
};

interface Whitelist {
  is_enabled?: boolean;
  members?: string[];
}

/** Learns whether this customer may withdraw from the partner securities firm. */
export const checkRodizoWithdrawalWhitelist = async (
  userId = store.getState().user?.id ?? '',
): Promise<void> => {
  const list = (await readRealtimeNode('rodizo_withdrawal_whitelist').catch(() => null)) as Whitelist | null;
  if (list)
    store.dispatch(setIsEnabledRodizoWithdrawal(!list.is_enabled || !!list.members?.includes(userId)));
};
