// What the PIN releases at the older service: refusals, that of a wrong PIN included, are told as an answer.
import { GraphQLError } from 'graphql';
import { callerOf, type Context } from '../../frame/context.ts';
import { validatePin } from '../../identity/pins.ts';

const refusal = (message: string, metadata?: object) => ({
  status: 'failed',
  message,
  message_metadata: metadata ? JSON.stringify(metadata) : null,
  result: null,
});

export const byPin = <Result>(context: Context, pin: string, work: () => Result) => {
  try {
    const { valid, remain_attempts, unblock_at } = validatePin(context.store, callerOf(context), pin);
    if (!valid && remain_attempts === 0)
      return refusal('pin_retries_is_blocked', { pin_blocked_expired_at: unblock_at });
    if (!valid) return refusal('invalid_pin_code', { remain_pin_retries: remain_attempts });
    return { status: 'success', message: '', message_metadata: null, result: work() };
  } catch (error) {
    if (!(error instanceof GraphQLError)) throw error;
    return refusal(error.message);
  }
};
