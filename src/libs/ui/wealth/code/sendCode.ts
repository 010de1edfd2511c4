import { appGraphql, useWMutation } from '@/core/graphql';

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

/** Sends a one-time code; rejects when that fails. */
export const useSendCode = () => {
  const [sendPhoneOTP] = useWMutation(SEND_PHONE_OTP);
  const [sendEmailOTP] = useWMutation(SEND_EMAIL_OTP);
  const [sendEmailVerificationCode] = useWMutation(SEND_EMAIL_VERIFICATION_CODE);

  return {
    toPhone: (phone: string | undefined, otp_length: number) =>
      sendPhoneOTP({ variables: { check_exist: false, phone, otp_length } }),
    toEmail: (email: string | undefined, otp_length: number, alternateEmailAPI: boolean) =>
      (alternateEmailAPI ? sendEmailVerificationCode : sendEmailOTP)({ variables: { email, otp_length } }),
  };
};
