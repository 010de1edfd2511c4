// What became of something that a PIN or a code was to release. No answer is not a refusal: nobody knows then.
import type { ApiError } from '../graphql/errors';
import { getErrorData } from './errors';

interface Refused {
  message?: string | null;
  metadata?: unknown;
}

export interface Submitted<Done> extends Refused {
  error?: boolean;
  done?: Done;
  isUnclear?: boolean;
  /** The server has refused the call itself, in place of answering how it has ended. */
  isCallRefused?: boolean;
}

interface Outcome<Done> {
  answer?: { done?: Done; refusal?: Refused };
  refusal?: ApiError;
}

export const toSubmitted = <Done>({ answer, refusal }: Outcome<Done>): Submitted<Done> => {
  if (answer?.refusal) return { error: true, ...answer.refusal };
  if (answer) return { done: answer.done };
  if (!refusal) return { isUnclear: true };
  const { message, metadata } = getErrorData(refusal);
  return { error: true, message, metadata, isCallRefused: true };
};
