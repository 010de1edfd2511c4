import { useRef } from 'react';
import { appGraphql, endWish, sentOnce, useWMutation, type ApiError, type SentOnce } from '@/core/graphql';
import { useVerifyPinCode } from '@/core/session';
import { usePinSetter } from './usePinSetter';

const UPDATE_PIN_CODE = appGraphql(`
  mutation ($current_pin_code: String, $new_pin_code: String) {
    update_pin_code(input: { current_pin_code: $current_pin_code, new_pin_code: $new_pin_code })
  }
`);

/** Puts a new PIN in the place of the one that the customer has entered, and gives why that failed. */
export const usePinChange = (entered: () => string) => {
  const [updatePin] = useWMutation(UPDATE_PIN_CODE);
  const { verifyPin } = useVerifyPinCode();
  /** Nobody has answered for this one: it may be the customer's by now. */
  const unclear = useRef<{ pin: string; context: SentOnce }>(undefined);
  /** It has turned out that this one is. */
  const found = useRef('');
  const currentPin = () => found.current || entered();

  /** Whether another PIN has taken the place of one that was right a moment ago. */
  const isReplaced = async () => {
    const { isValid, failure, remainAttempts } = await verifyPin(currentPin());
    // Without attempts left, it is refused because of the block.
    return !isValid && !failure && remainAttempts > 0;
  };

  const setPin = usePinSetter(async (pin, context) => {
    const variables = { current_pin_code: currentPin(), new_pin_code: pin };
    return (await updatePin({ variables, context })).data?.update_pin_code;
  }, isReplaced);

  return async (pin: string): Promise<ApiError | undefined> => {
    const earlier = unclear.current;
    if (earlier && earlier.pin !== pin) {
      // Only the customer's own PIN can be replaced. When the earlier one isn't, this look uses up an attempt.
      const { isValid, failure } = await verifyPin(earlier.pin);
      if (failure) return failure;
      if (isValid) found.current = earlier.pin;
      endWish(earlier.context);
      unclear.current = undefined;
    }
    const context = sentOnce();
    const failure = await setPin(pin, context);
    if (failure && !failure.graphQLErrors) unclear.current = { pin, context };
    return failure;
  };
};
