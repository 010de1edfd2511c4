// What became of something that a PIN or a code was to release. No answer is not a refusal: nobody knows then.
import type { ApiError } from '@/core/graphql';
import { getErrorData } from '@/core/stock';
import type { STSubmitResult } from '@/libs/ui';

export interface Submitted<Done> extends STSubmitResult {
  done?: Done;
  isUnclear?: boolean;
}

/** The server has had this request already: the first one arrived, and its answer was lost. */
const SENT_TWICE = 'duplicate_request_id';

interface Outcome<Done> {
  answer?: { done?: Done; refusal?: STSubmitResult };
  refusal?: ApiError;
  findOut: () => Promise<{ done?: Done } | undefined>;
}

export const toSubmitted = async <Done>({
  answer,
  refusal,
  findOut,
}: Outcome<Done>): Promise<Submitted<Done>> => {
  if (answer?.refusal) return { error: true, ...answer.refusal };
  if (answer) return { done: answer.done };
  const { message, metadata } = getErrorData(refusal);
  if (refusal && message !== SENT_TWICE) return { error: true, message, metadata };
  const found = refusal && (await findOut());
  return found ? { done: found.done } : { isUnclear: true };
};
