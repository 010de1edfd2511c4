import { serverNow } from '../utils/serverTime';
import { watchFailures, type ApiError } from './errors';
import { endWish, isSentTwice, sentOnce, type SentOnce } from './links/requestIdLink';
import { services, type Repeated } from './services';
import { ABOUT, findFate, noteTold, type Found, type LookUp, type SentWish } from './wishes';

type Maybe<Answer> = Answer | null | undefined;

export interface Outcome<Answer> {
  answer?: Answer;
  /** The server has refused it, and done nothing. */
  refusal?: ApiError;
  /** While there is neither, nobody knows whether it was done; this asks the server once more. */
  findOut: () => Promise<Answer | undefined>;
}

export interface Once<Answer> extends Pick<SentWish, 'about' | 'beside'> {
  /** The records that an answer is about: with their ids they are never found for a later wish like this one. */
  idsOf?: (answer: Answer) => readonly Maybe<string>[];
  /** For what can be done twice: how the customer is asked whether they want that. */
  again?: Omit<Repeated, 'at'>;
}

/** A server that has had a request so long ago, in ms, and has nothing to show for it, has refused it. */
const SURELY_OVER = 15 * 60_000;

/**
 * Sends a mutation that must not happen twice, above all when it moves money. After a lost answer the server is asked
 * what it has done since then, and what is found takes the answer's place. As long as nobody knows, the same wish keeps
 * its request id, so that the server does it once. Who wishes for the same again when the first one has come true may
 * have seen that elsewhere, or not: they are asked.
 */
export const sendOnce = async <Answer>(
  send: (context: SentOnce) => Promise<Maybe<Answer>>,
  lookUp: LookUp<Answer>,
  once: Once<Answer> = {},
): Promise<Outcome<Answer>> => {
  const { idsOf, again, about, beside } = once;
  const context = sentOnce({ about, beside, lookUp, isRepeatable: !!again });
  const { wish } = context;
  const pressedAt = serverNow();
  const since = () => wish.since ?? pressedAt;
  const tell = (answer: Answer) => {
    noteTold(idsOf?.(answer) ?? []);
    return answer;
  };
  const find = async () => (wish.earlier as Found<Answer> | undefined) ?? findFate(lookUp, since());
  const end = (found?: Found<Answer>) => {
    if (!found) return undefined;
    endWish(context);
    return tell(found.answer);
  };
  const findOut = async () => end(await find());

  let answer: Maybe<Answer>;
  try {
    answer = await send(context);
  } catch (error) {
    const { graphQLErrors } = error as ApiError;
    if (graphQLErrors && !isSentTwice(graphQLErrors)) return { refusal: error as ApiError, findOut };
  }
  // A server answers a repetition as it did the first time.
  if (answer && !(again && wish.isRepeated)) return { answer: tell(answer), findOut };

  const hasFailed = watchFailures();
  const found = await find();
  const isEarlier = !!wish.earlier || (wish.isRepeated && found && found.at < pressedAt - ABOUT);
  if (found && again && isEarlier) {
    const wantsMore = await services.askForMore({ ...again, at: since() });
    end(found);
    return wantsMore ? sendOnce(send, lookUp, once) : { answer: found.answer, findOut };
  }
  if (answer) return { answer: tell(answer), findOut };
  if (!found && !hasFailed() && wish.isSentTwice && since() < pressedAt - SURELY_OVER) {
    endWish(context);
    return sendOnce(send, lookUp, once);
  }
  return { answer: end(found), findOut };
};
