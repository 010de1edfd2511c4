import { appGraphql, useWMutation } from '@/core/graphql';
import { showApiError } from '@/core/toast';

const SEND_PHONE_OTP = appGraphql(`
  mutation send_phone_otp($phone: String, $check_exist: Boolean, $otp_length: Int) {
    send_phone_otp(input: { phone: $phone, check_exist: $check_exist, otp_length: $otp_length }) {
      status
    }
  }
`);

const SEND_EMAIL_OTP = appGraphql(`
  mutation send_email_otp($email: String, $otp_length: Int) {
    send_email_otp(input: { email: $email, otp_length: $otp_length }) {
      status
    }
  }
`);

const SEND_EMAIL_VERIFICATION_CODE = appGraphql(`
  mutation send_email_verification_code($email: String, $otp_length: Int) {
    send_email_verification_code(input: { email: $email, otp_length: $otp_length }) {
      status
    }
  }
`);

export type CodeTarget = 'phone' | 'verify_phone' | 'email' | 'verify_email';

export const isEmailTarget = (type: CodeTarget) => type === 'email' || type === 'verify_email';

/** Sends a one-time code; nobody waits for the answer, a refusal is shown. */
export const useSendCode = () => {
  const options = { onError: showApiError };
  const [sendPhoneOTP] = useWMutation(SEND_PHONE_OTP, options);
  const [sendEmailOTP] = useWMutation(SEND_EMAIL_OTP, options);
  const [sendEmailVerificationCode] = useWMutation(SEND_EMAIL_VERIFICATION_CODE, options);

  return {
    toPhone: (phone: string | undefined, otp_length: number) =>
      void sendPhoneOTP({ variables: { check_exist: false, phone, otp_length } }),
    toEmail: (email: string | undefined, otp_length: number, alternateEmailAPI: boolean) =>
      void (alternateEmailAPI ? sendEmailVerificationCode : sendEmailOTP)({
        variables: { email, otp_length },
      }),
  };
};
