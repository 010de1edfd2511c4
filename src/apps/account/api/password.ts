import { appGraphql } from '@/core/graphql';

export const VERIFY_PHONE = appGraphql(`
  mutation ($phone: String!, $token: String!) {
    verify_phone(input: { phone: $phone, token: $token }) {
      status
    }
  }
`);

export const VERIFY_EMAIL = appGraphql(`
  mutation ($input: VerifyEmailInput) {
    verify_email(input: $input) {
      status
    }
  }
`);

export const RESET_PASSWORD_BY_PHONE = appGraphql(`
  mutation ($phone: String, $pin_code: String, $new_password: String, $confirm_password: String) {
    reset_pw_by_phone(
      input: {
        phone: $phone
        pin_code: $pin_code
        new_password: $new_password
        confirm_password: $confirm_password
      }
    ) {
      id
    }
  }
`);

export const RESET_PASSWORD_BY_EMAIL = appGraphql(`
  mutation ($email: String!, $pin_code: String!, $new_password: String!, $confirm_password: String!) {
    reset_pw_by_email(
      input: {
        email: $email
        pin_code: $pin_code
        new_password: $new_password
        confirm_password: $confirm_password
      }
    ) {
      id
    }
  }
`);
