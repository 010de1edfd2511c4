import { appGraphql, useWMutation, type ApiError } from '../graphql';
import { serverNow } from '../utils';

const VALIDATE_PIN_CODE = appGraphql(`
  mutation validate_pin_code($pin_code: String) {
    validate_pin_code(input: { pin_code: $pin_code }) {
      valid
      remain_attempts
      unblock_at
      pin_blocking_duration
    }
  }
`);

export interface PinVerdict {
  isValid: boolean;
  /** The PIN that was looked at; "" when there is no verdict. */
  pin: string;
  remainAttempts: number;
  /** When the block ends that this attempt started. */
  unblockAt?: string | null;
  /** Hours. */
  pinBlockDuration: number;
  /** Why there is no verdict. */
  failure?: ApiError;
}

const NO_VERDICT: PinVerdict = { isValid: false, pin: '', remainAttempts: 5, pinBlockDuration: 0 };

/** Asks the server whether a PIN is the customer's. It never rejects. */
export const useVerifyPinCode = () => {
  const [validate, { loading }] = useWMutation(VALIDATE_PIN_CODE);

  const verifyPin = async (pin: string): Promise<PinVerdict> => {
    if (!pin) return NO_VERDICT;
    try {
      const { data } = await validate({ variables: { pin_code: pin } });
      const answer = data?.validate_pin_code;
      return {
        isValid: answer?.valid ?? false,
        pin,
        remainAttempts: answer?.remain_attempts ?? 0,
        unblockAt: answer?.unblock_at,
        pinBlockDuration: answer?.pin_blocking_duration ?? 0,
      };
    } catch (failure) {
      return { ...NO_VERDICT, failure: failure as ApiError };
    }
  };

  return { verifyPin, loading };
};

/** Whether a block goes on, by the moment at which it ends; nothing when there is none. */
export const checkIsBlock = (unblockAt?: string | null) =>
  unblockAt ? Date.parse(unblockAt) > serverNow() : undefined;
