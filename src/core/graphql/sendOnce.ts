import { normalizeDate } from '../utils/dates';
import { serverNow } from '../utils/serverTime';
import type { ApiError } from './errors';
import { endWish, isSentTwice, sentOnce, type SentOnce } from './links/requestIdLink';

type Maybe<Answer> = Answer | null | undefined;

/** Servers tell times to the second, and the phone knows theirs hardly better. */
const ABOUT = 10_000;

export interface Outcome<Answer> {
  answer?: Answer;
  /** The server has refused it, and done nothing. */
  refusal?: ApiError;
  /** While there is neither, nobody knows whether it was done; this asks the server once more. */
  findOut: () => Promise<Answer | undefined>;
}

/**
 * Sends a mutation that must not happen twice, above all when it moves money. After a lost answer the server is asked
 * what it has done since then: what is found takes the answer's place, and the next wish is a new one. As long as
 * nothing is found, the same wish keeps its request id, so that the server does it once.
 */
export const sendOnce = async <Answer>(
  send: (context: SentOnce) => Promise<Maybe<Answer>>,
  lookUp: (isSince: (date?: string | null) => boolean) => Promise<Maybe<Answer>>,
): Promise<Outcome<Answer>> => {
  const context = sentOnce();
  const since = serverNow() - ABOUT;
  const isSince = (date?: string | null) => normalizeDate(date).valueOf() >= since;
  const findOut = async () => {
    const found = await lookUp(isSince).catch(() => undefined);
    if (found) endWish(context);
    return found ?? undefined;
  };
  try {
    return { answer: (await send(context)) ?? (await findOut()), findOut };
  } catch (error) {
    const { graphQLErrors } = error as ApiError;
    const isRefused = !!graphQLErrors && !isSentTwice(graphQLErrors);
    return isRefused ? { refusal: error as ApiError, findOut } : { answer: await findOut(), findOut };
  }
};
