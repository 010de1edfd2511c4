import { appGraphql, useLazyWQuery, useWMutation } from '@/core/graphql';
import { showApiError, showFailure } from '@/core/toast';

const VALIDATE_REFERRAL_CODE = appGraphql(`
  query validate_referral_code($referral_code: String) {
    validate_referral_code(input: { referral_code: $referral_code }) {
      valid
      redirect_url
      invalid_code
    }
  }
`);

const CREATE_USER_SHARE_PERMISSION = appGraphql(`
  mutation create_user_share_permission($input: CreateUserSharePermissionInput!) {
    create_user_share_permission(input: $input) {
      share_my_investment
      know_friend_investment
    }
  }
`);

export const useValidateCode = () => useLazyWQuery(VALIDATE_REFERRAL_CODE, { onError: showApiError })[0];

/** What the customer and their friends may know of each other's investments. */
export const useSharePermission = () =>
  useWMutation(CREATE_USER_SHARE_PERMISSION, { onError: showFailure })[0];
