// The customer's account at the fund partner.
import { useCallback, useEffect, useState } from 'react';
import { askStock, stockGraphql } from '../graphql';
import { store, useAppSelector, type RootState } from '../state';
import { updateUser, type MfPartnerUserDc } from '../state/slices/dcAccount';
import { partnerId } from './partner';
import { getMFPartnerIntegrationSteps, MFIntegrationStepStatus } from './steps';

export const MFDCPartnerUserStatus = { ACTIVE: 'ACTIVE', INACTIVE: 'INACTIVE' } as const;
export const MFDCRegisterAction = { APPROVED: 'APPROVED', PENDING: 'PENDING', REJECTED: 'REJECTED' } as const;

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
        partner_account_number
        bank_info {
          bank_name
          account_owner
          account_number
        }
      }
      ... on MfPartnerUserDcNotFoundError {
        error_message
      }
    }
  }
`);

const GET_USER_DC_CONTRACT = stockGraphql(`
  query mf_partner_user_dc($partner_id: ID!) {
    mf_partner_user_dc(partner_id: $partner_id) {
      ... on MfPartnerUserDc {
        preview_contract
      }
    }
  }
`);

/** Reads the account into the store. Whoever has none gets a record without an id; a failure answers nothing. */
export const getROVOVAccount = async (): Promise<MfPartnerUserDc | undefined> => {
  const partner_id = await partnerId();
  if (!partner_id) return undefined;
  const { data } = await askStock(GET_USER_PARTNER_USER_DC, { variables: { partner_id } });
  const user = data?.mf_partner_user_dc ?? undefined;
  if (user) store.dispatch(updateUser({ user }));
  return user;
};

type Opening = Pick<RootState, 'dcAccount' | 'openROVOV'>;

const isApproved = ({ dcAccount }: Opening) =>
  dcAccount.user?.register_action === MFDCRegisterAction.APPROVED;

/** Whether nothing is left to do for the customer. The partner may make the account active later. */
export const hasSignedContract = (state: Opening) =>
  isApproved(state) &&
  state.openROVOV.stepsMap.SIGN_CONTRACT?.integration_step_user?.status === MFIntegrationStepStatus.SUCCESS;

/** Whether the account is approved and active, and its contract signed. */
export const completedCreatedAccount = (state: Opening) =>
  hasSignedContract(state) && state.dcAccount.user?.status === MFDCPartnerUserStatus.ACTIVE;

/**
 * Whether the customer can buy at the fund partner. What could not be read before is read first; nothing when that fails:
 * an account that could not be read is not a missing one. Whoever holds units there has signed long ago, and whoever has
 * signed has nothing left to do, also while the account isn't active yet.
 */
export const readCanBuyAtPartner = async (holdsUnits = false) => {
  const read = () => store.getState();
  if (!read().dcAccount.user && !(await getROVOVAccount())) return undefined;
  if (!isApproved(read()) || holdsUnits) return isApproved(read());
  if (!read().openROVOV.stepsMap.SIGN_CONTRACT && !(await getMFPartnerIntegrationSteps())) return undefined;
  return hasSignedContract(read());
};

/** Whether the customer can trade at the fund partner. The account is read when nobody has read it yet. */
export const useROVOVAccount = () => {
  const isKnown = useAppSelector(({ dcAccount }) => Boolean(dcAccount.user));
  const hasPartner = useAppSelector(({ openROVOV }) => Boolean(openROVOV.partner));
  useEffect(() => {
    if (hasPartner && !isKnown) void getROVOVAccount();
  }, [hasPartner, isKnown]);
  return { completedCreatedAccount: useAppSelector(completedCreatedAccount) };
};

/** The bank account to which the fund partner pays; it is read when the screen opens. */
export const useGetBankInfoDc = () => {
  useEffect(() => void getROVOVAccount(), []);
  return useAppSelector(({ dcAccount }) => dcAccount.user?.bank_info);
};

/** Where the contract with the fund partner is read; nothing when there is none or it can't be read. */
export const readDCContract = async () => {
  const partner_id = await partnerId();
  if (!partner_id) return undefined;
  const { data } = await askStock(GET_USER_DC_CONTRACT, { variables: { partner_id } });
  const account = data?.mf_partner_user_dc;
  return (account && 'preview_contract' in account && account.preview_contract) || undefined;
};

/** The same for a screen that asks when it needs it. */
export const useGetDCContract = () => {
  const [url, setUrl] = useState<string>();
  const getContract = useCallback(() => void readDCContract().then(setUrl), []);
  return { getContract, url };
};
