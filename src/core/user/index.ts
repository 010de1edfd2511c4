import { appGraphql, client } from '../graphql';
import { forgetCustomer, store, updateUserInfo, type InvestedStatus } from '../state';
import { showApiError } from '../toast';

export { useRefreshMe } from './refreshMe';

/** The customer's own bank account. */
export const BANK_INFO_FIELDS = `
  bank_name
  bank_city
  bank_branch
  account_number
  account_owner
  bank_support
  verified
` as const;

/** The fields of the customer that every sign-in and the start of the app read. */
export const BASIC_USER_FIELDS = `
  id
  ip_address
  uid
  email
  phone
  first_name
  last_name
  status
  has_pin_code
  pin_type
  pin_blocking_duration
  pin_allowed_attempts
  freshchat_restore_id
  avatar
  confirm_contract
  kyc {
    status
    address
    passport_issue_date
    passport_issue_place
    document_type
    document_number
    idcard_issue_date
    idcard_issue_place
    idcard_type
    cmnd
    first_name
    manual_review
    last_name
    full_name
    idcard_back_page
    idcard_front_page
  }
  user_credits {
    id
    reward_balance
    expired_at
  }
  documents {
    url
    created_at
  }
  contract_signed_at
  verified_phone
  verified_email
  referral_code
  referred_code
  referral_url
  custom_referral_code
  bank_info {
    ${BANK_INFO_FIELDS}
  }
  created_at
  discourse {
    is_sign_up
    sign_up_at
  }
  completed_challenge
  pin_unblock_at
  pin_enable_manual_unblock
` as const;

export const GET_USER_INVESTED_STATUS = appGraphql(`
  query me {
    me {
      status
      invested_status {
        certificate_of_deposit
        savings
        term_savings
        real_estate
        mutual_fund
        group_savings
      }
    }
  }
`);

/** Learns in which products the customer has invested; nothing when that fails. */
export const initUserInvestedStatus = async (): Promise<InvestedStatus | null | undefined> => {
  try {
    const { data } = await client.query({ query: GET_USER_INVESTED_STATUS });
    store.dispatch(updateUserInfo(data?.me));
    return data?.me?.invested_status;
  } catch (error) {
    showApiError(error);
    return undefined;
  }
};

/**
 * The customer leaves the phone: the store and the client's cache drop what is theirs, and answers that are still on
 * their way reach nobody.
 */
export const clearCustomer = async (): Promise<void> => {
  store.dispatch(forgetCustomer());
  await client.clearStore();
};
