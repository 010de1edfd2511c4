import { useEffect } from 'react';
import { updateUser } from '@/apps/mutual-fund/state';
import { stockGraphql, useLazyStockQuery } from '../graphql';
import { store, useAppSelector, type RootState } from '../state';
import { useLatest } from '../utils';

const GET_USER_PARTNER_USER_DC = stockGraphql(`
  query mf_partner_user_dc($partner_id: ID!) {
    mf_partner_user_dc(partner_id: $partner_id) {
      ... on MfPartnerUserDc {
        id
        created_at
        updated_at
        user_id
        partner_id
        status
        rejected_reason
        register_action
      }
      ... on MfPartnerUserDcNotFoundError {
        error_message
      }
    }
  }
`);

/** Whether the customer may see funds: as a holder, or with an account at the fund partner. */
export const useCheckMFAccessible = () =>
  useAppSelector(
    ({ user, dcAccount }) => Boolean(user?.invested_status?.mutual_fund) || Boolean(dcAccount.user?.id),
  );

const isAccountComplete = ({ dcAccount, openROVOV }: RootState) =>
  dcAccount.user?.register_action === 'APPROVED' &&
  dcAccount.user.status === 'ACTIVE' &&
  openROVOV.stepsMap.SIGN_CONTRACT?.integration_step_user?.status === 'SUCCESS';

/** Whether the customer can trade at the fund partner. The account is read when nobody has read it yet. */
export const useHasFundPartnerAccount = () => {
  const partnerId = useAppSelector((state) => state.openROVOV.partner?.id);
  const [readAccount] = useLazyStockQuery(GET_USER_PARTNER_USER_DC);
  const load = useLatest(async (partner_id: string) => {
    const { data } = await readAccount({ variables: { partner_id } });
    if (data?.mf_partner_user_dc) store.dispatch(updateUser({ user: data.mf_partner_user_dc }));
  });
  useEffect(() => {
    if (partnerId && !store.getState().dcAccount.user) void load.current(partnerId);
  }, [partnerId, load]);
  return useAppSelector(isAccountComplete);
};
