import { serverNow } from '../utils/serverTime';
import type { ApiError } from './errors';
import { endWish, isSentTwice, sentOnce, type SentOnce } from './links/requestIdLink';
import { services, type Repeated } from './services';
import {
  ABOUT,
  findFate,
  noteRefusal,
  noteTold,
  type Fate,
  type Found,
  type LookUp,
  type SentWish,
} from './wishes';

type Maybe<Answer> = Answer | null | undefined;

export interface Outcome<Answer> {
  answer?: Answer;
  /** The server has refused it, and done nothing. */
  refusal?: ApiError;
  /** It was done before: the customer wants no second one, and sees the first. */
  isFirst?: boolean;
  /** While there is neither, nobody knows whether it was done; this asks the server once more. */
  findOut: () => Promise<Answer | undefined>;
}

export interface Once<Answer> extends Pick<SentWish, 'about' | 'alias' | 'beside' | 'isStillPossible'> {
  /** The records that an answer is about: with their ids they are never found for a later wish like this one. */
  idsOf?: (answer: Answer) => readonly Maybe<string>[];
  /** Of these, the one that stands for an id where records have none: those of equal wishes share it. */
  sharedName?: string;
  /** For what can be done twice: how the customer is asked whether they want that. */
  again?: Omit<Repeated, 'at'>;
}

/** So long after a request, in ms, a server that says it has had it is surely done with it. */
const SURELY_OVER = 15 * 60_000;

/**
 * Sends a mutation that must not happen twice, above all when it moves money. After a lost answer the server is asked
 * what it has done since then, and what is found takes the answer's place. As long as nobody knows, the same wish keeps
 * its request id, so that the server does it once. Whoever wishes for the same again when the first one has come true may
 * have seen that elsewhere, or not: they are asked.
 */
export const sendOnce = async <Answer>(
  send: (context: SentOnce) => Promise<Maybe<Answer>>,
  lookUp: LookUp<Answer>,
  once: Once<Answer> = {},
): Promise<Outcome<Answer>> => {
  const { idsOf, sharedName, again, ...wished } = once;
  const context = sentOnce({ ...wished, lookUp, isRepeatable: !!again });
  const { wish } = context;
  const pressedAt = serverNow();
  const since = () => wish.since ?? pressedAt;
  const idsIn = (answer: Answer) => idsOf?.(answer).filter(Boolean) ?? [];
  const end = (answer: Answer, at = serverNow()) => {
    endWish(context);
    noteTold(idsIn(answer), at, sharedName);
    return answer;
  };
  const look = async (): Promise<Fate<Answer>> =>
    wish.earlier ? { found: wish.earlier as Found<Answer> } : findFate(lookUp, since());
  const findOut = async () => {
    const { found } = await look();
    return found && end(found.answer, found.at);
  };

  let answer: Maybe<Answer>;
  let refusal: ApiError | undefined;
  try {
    answer = await send(context);
  } catch (error) {
    const { graphQLErrors } = error as ApiError;
    if (graphQLErrors && !isSentTwice(graphQLErrors)) refusal = error as ApiError;
  }
  if (refusal && !wish.isRepeated) {
    endWish(context);
    return { refusal, findOut };
  }
  if (answer && !(again && wish.isRepeated)) return { answer: end(answer), findOut };

  const { found, isUnread, isOver } = await look();
  // An answer that names no record is a refusal, too. Of a repetition it says nothing about the first one.
  if (!found && (refusal || (answer && !idsIn(answer).length))) {
    noteRefusal(wish, isUnread);
    return isUnread ? { findOut } : { answer: answer ?? undefined, refusal, findOut };
  }
  // What the server repeats has come to nothing since: the next press finds that out first.
  if (isOver && !found && wish.isRepeated) return { findOut };
  const known = found?.answer ?? answer;
  /** A server answers a repetition as it did the first time: when the look for it fails, it may have been done then. */
  const isEarlier = () => {
    if (wish.earlier) return true;
    if (found) return found.at < pressedAt - ABOUT;
    if (answer && isUnread && wish.isMissing) return false;
    if (answer) return idsIn(answer).length > 0 && since() < pressedAt - ABOUT;
    return !!wish.isSentTwice && since() < pressedAt - SURELY_OVER;
  };
  const doneAt = found?.at ?? (isEarlier() ? since() : serverNow());
  if (again && wish.isRepeated && isEarlier()) {
    const wantsMore = await services.askForMore({ ...again, at: since() });
    // While nobody has answered, the next press asks again.
    if (wantsMore === undefined) return { findOut };
    if (wantsMore) {
      if (known) end(known, doneAt);
      else endWish(context);
      return sendOnce(send, lookUp, once);
    }
    if (known) {
      services.showFirst(since());
      return { answer: end(known, doneAt), isFirst: true, findOut };
    }
  }
  return { answer: known ? end(known, doneAt) : undefined, findOut };
};
