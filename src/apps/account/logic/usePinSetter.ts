import type { ApiError } from '@/core/graphql';
import { useVerifyPinCode, type PinVerdict } from '@/core/session';

/** The PIN that was right a moment ago is refused, and that is no block: another one has taken its place. */
const isReplaced = ({ isValid, failure, remainAttempts }: PinVerdict) =>
  !isValid && !failure && remainAttempts > 0;

/**
 * Sends a new PIN, and gives why that failed. The answer may get lost when the server has done its part: without one,
 * the PIN before is tried, or the new one where there was none. The new one would count as a wrong attempt each time
 * that nothing was changed.
 */
export const usePinSetter = (send: (pin: string) => Promise<unknown>, readCurrentPin?: () => string) => {
  const { verifyPin } = useVerifyPinCode();

  const isSet = async (pin: string) => {
    const currentPin = readCurrentPin?.();
    return currentPin ? isReplaced(await verifyPin(currentPin)) : (await verifyPin(pin)).isValid;
  };

  return async (pin: string): Promise<ApiError | undefined> => {
    try {
      await send(pin);
      return undefined;
    } catch (error) {
      const failure = error as ApiError;
      return !failure.graphQLErrors && (await isSet(pin)) ? undefined : failure;
    }
  };
};
