import { store } from '@/core/state';
import { t, tx } from '@/core/texts';
import { showError } from '@/core/toast';
import { formatRemainingTime } from '@/core/utils';
import { usePost, ZLPError } from './calls';
import { NotSignedIn } from './client';

export const OTPFlow = {
  LOGIN: 'LOGIN',
  WITHDRAW: 'WITHDRAW',
  UPDATE_BANK_ACCOUNT: 'UPDATE_BANK_ACCOUNT',
} as const;
export type OTPFlow = (typeof OTPFlow)[keyof typeof OTPFlow];

export const ZLPOTPErrorCode = {
  otp_incorrect: 'otp_incorrect',
  otp_expired: 'otp_expired',
  otp_blocked: 'otp_blocked',
  verify_otp_failed: 'verify_otp_failed',
  invalid_api_key: 'invalid_api_key',
  validation_error: 'validation_error',
  internal_server_error: 'internal_server_error',
  too_many_requests: 'too_many_requests',
  user_not_found: 'user_not_found',
  user_not_existed: 'user_not_existed',
  otp_attempts_exceeded: 'otp_attempts_exceeded',
  otp_limit_exceeded: 'otp_limit_exceeded',
} as const;

const BLOCKED = ['otp_blocked', 'otp_attempts_exceeded', 'otp_limit_exceeded'];
/** Nobody has these: `ZLPOtpScreen` asks for another number. */
export const WITHOUT_WALLET: readonly string[] = ['user_not_found', 'user_not_existed'];

/** What a text about a refused code names: the tries that are left, or the time until there are some. */
const detailOf = ({ message, details }: ZLPError) => {
  const { remainingAttempts = 0, remainingSeconds = 0 } = details ?? {};
  return BLOCKED.includes(message)
    ? t('zlp_withdrawal_otp.error.remaining_time', formatRemainingTime(remainingSeconds))
    : remainingAttempts;
};

/** What is wrong with a code, or with asking for one. */
export const codeErrorText = (error: unknown) => {
  const name = error instanceof ZLPError ? error.message : '';
  if (!Object.hasOwn(ZLPOTPErrorCode, name) || WITHOUT_WALLET.includes(name))
    return t('zlp_app.verify_otp.common_error_message');
  return tx(`zlp_app.verify_otp.${name}`, { detail: detailOf(error as ZLPError) });
};

/** Whoever has just been signed out was told so, and stands at the sign-in. */
export const wasSignedOut = (error: unknown) =>
  error instanceof NotSignedIn && !store.getState().zlp.accessToken;

export const handleSendOTPError = (error: unknown) => {
  if (!wasSignedOut(error)) showError(codeErrorText(error));
};

const WRONG_CODE = [
  'otp_incorrect',
  'otp_attempts_exceeded',
  'otp_blocked',
  'otp_expired',
  'verify_otp_failed',
];

/** The code was turned down, and not what it confirms. */
export const isCodeError = (error: unknown) =>
  error instanceof ZLPError && WRONG_CODE.includes(error.message);

/** Shows what a refusal means here: `texts` is where the screen keeps its own. */
export const showRefusal = (texts: string, error: unknown, otherwise: string) => {
  if (wasSignedOut(error)) return;
  if (!(error instanceof ZLPError)) return showError(otherwise);
  showError(tx(`${texts}.${error.message}`, { defaultValue: otherwise, detail: detailOf(error) }));
};

/** Asks for a code; its request's id goes along with what the code confirms. */
export const useOTP = () => {
  const { post, ...call } = usePost<{ requestId?: string }>('/otp');
  const sendOTP = (phone: string, flow: OTPFlow) => post({ phone, flow, otpLength: 6 });
  return { ...call, sendOTP };
};

export const codeHeaders = (code: string, requestId: string) => ({
  'x-otp-code': code,
  'x-otp-request-id': requestId,
});
