import { appGraphql } from '@/core/graphql';

/** Whether a one-time code is the one that was sent to the phone number or e-mail address. */
export const CHECK_OTP = appGraphql(`
  query ($input: CheckOTPInput) {
    check_otp(input: $input)
  }
`);
