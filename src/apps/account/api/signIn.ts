import { appGraphql } from '@/core/graphql';
import { BASIC_USER_FIELDS } from '@/core/user';

const SESSION = `
  access_token
  refresh_token
  ip_address
  user { ${BASIC_USER_FIELDS} }
` as const;

export const SIGN_IN_V2 = appGraphql(`
  mutation signin_v2($email: String, $password: String, $app_instance_id: String, $fcm_token: String) {
    signin_v2(
      input: {
        email: $email
        password: $password
        app_instance_id: $app_instance_id
        fcm_token: $fcm_token
      }
    ) { ${SESSION} }
  }
`);

export const SOCIAL_SIGN_IN = appGraphql(`
  mutation (
    $type: String!
    $code: String!
    $platform: String
    $source: String
    $fcm_token: String
    $app_instance_id: String
  ) {
    social_sign_in_v3(
      input: {
        type: $type
        code: $code
        platform: $platform
        source: $source
        fcm_token: $fcm_token
        app_instance_id: $app_instance_id
      }
    ) {
      client { ${SESSION} }
    }
  }
`);

/** Registers a customer, or signs in one who is known. `not_allow_signup` excludes the first. */
export const SIGN_UP_V3 = appGraphql(`
  mutation (
    $email: String!
    $phone: String!
    $pin_code: String!
    $first_name: String
    $last_name: String
    $platform: String
    $source: String
    $device: String
    $device_id: String
    $app_instance_id: String
    $fcm_token: String
    $not_allow_signup: Boolean
  ) {
    signup_v3(
      input: {
        email: $email
        phone: $phone
        pin_code: $pin_code
        first_name: $first_name
        last_name: $last_name
        platform: $platform
        source: $source
        device: $device
        device_id: $device_id
        app_instance_id: $app_instance_id
        fcm_token: $fcm_token
        not_allow_signup: $not_allow_signup
      }
    ) {
      api_client { ${SESSION} }
      flow
    }
  }
`);

/** Signs in here and ends the session on the other device. */
export const RELOGIN = appGraphql(`
  mutation ($input: ReLoginInput) {
    re_login(input: $input) {
      api_client { ${SESSION} }
      flow
    }
  }
`);
