// Orders are placed once, at each of the services that take them.
import { newSince, noteTold, sendOnce, WISH_LIFE, type IsNew, type SentOnce } from '../graphql';
import { serverNow } from '../utils/serverTime';
import { toSubmitted, type Submitted } from './outcome';

interface Reply<Done> {
  done?: Done;
  refusal?: { message?: string; metadata?: unknown };
}

interface Placing<Done> {
  /** What is ordered: the same text is the same order. */
  wish: string;
  submit: (context: SentOnce) => Promise<Reply<Done> | undefined>;
  /** Looks for the order in the customer's books; rejects when they can't be read. */
  find: (isNew: IsNew) => Promise<Done | undefined>;
  idOf: (done: Done) => string | null | undefined;
}

interface Try<Done> extends Pick<Placing<Done>, 'find'> {
  since: number;
}

/** The orders of which nobody knows whether they arrived, by what was wished for. */
const unclear = new Map<string, Try<any>>();

/**
 * After a lost answer the order is looked for in the customer's books. As long as it is unclear, another try looks there
 * first: the request id alone doesn't help, since an order that did arrive has changed the buying power that is sent
 * along. Whoever shows orders names them to `noteTold`: what the customer has seen answers no later wish.
 */
export const placeOnce = async <Done>(placing: Placing<Done>): Promise<Submitted<Done>> => {
  const { wish, submit, idOf } = placing;
  const now = serverNow();
  const tried = unclear.get(wish);
  const isAnotherTry = !!tried && now - tried.since < WISH_LIFE;
  const { since, find }: Try<Done> = isAnotherTry ? tried : { since: now, find: placing.find };
  if (isAnotherTry) {
    try {
      const done = await find(newSince(since));
      unclear.delete(wish);
      noteTold([done && idOf(done)]);
      if (done) return { done };
    } catch {
      return { isUnclear: true };
    }
  }
  const submitted = toSubmitted<Done>(
    await sendOnce<Reply<Done>>(
      submit,
      async (isNew) => {
        const done = await find(isNew);
        return done && { done };
      },
      ({ done }) => [done && idOf(done)],
    ),
  );
  if (submitted.isUnclear) unclear.set(wish, { since, find });
  else unclear.delete(wish);
  return submitted;
};
