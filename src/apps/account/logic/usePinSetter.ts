import type { ApiError } from '@/core/graphql';
import { useVerifyPinCode } from '@/core/session';

/**
 * Sends a new PIN, and gives why that failed. The answer may get lost when the server has done its part: without one,
 * the new PIN is tried.
 */
export const usePinSetter = (send: (pin: string) => Promise<unknown>) => {
  const { verifyPin } = useVerifyPinCode();
  return async (pin: string): Promise<ApiError | undefined> => {
    try {
      await send(pin);
      return undefined;
    } catch (error) {
      const failure = error as ApiError;
      const isSet = !failure.graphQLErrors && (await verifyPin(pin)).isValid;
      return isSet ? undefined : failure;
    }
  };
};
