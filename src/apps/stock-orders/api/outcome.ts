// What became of something that a PIN or a code was to release. No answer is not a refusal: nobody knows then.
import type { ApiError } from '@/core/graphql';
import { getErrorData } from '@/core/stock';
import type { STSubmitResult } from '@/libs/ui';

export interface Submitted<Done> extends STSubmitResult {
  done?: Done;
  isUnclear?: boolean;
}

interface Outcome<Done> {
  answer?: { done?: Done; refusal?: STSubmitResult };
  refusal?: ApiError;
}

export const toSubmitted = <Done>({ answer, refusal }: Outcome<Done>): Submitted<Done> => {
  if (answer?.refusal) return { error: true, ...answer.refusal };
  if (answer) return { done: answer.done };
  if (!refusal) return { isUnclear: true };
  const { message, metadata } = getErrorData(refusal);
  return { error: true, message, metadata };
};
