// Orders are placed once, at each of the services that take them.
import { sendOnce, type IsNew, type Once, type SentOnce } from '../graphql';
import { toSubmitted, type Submitted } from './outcome';

interface Reply<Done> {
  done?: Done;
  refusal?: { message?: string; metadata?: unknown };
}

interface Placing<Done> extends Pick<Once<Done>, 'beside' | 'again'> {
  submit: (context: SentOnce) => Promise<Reply<Done> | undefined>;
  /** Looks for the order in the customer's books. */
  find: (isNew: IsNew) => Promise<Done | undefined>;
  idOf: (done: Done) => string | null | undefined;
}

/** After a lost answer the order is looked for in the customer's books. */
export const placeOnce = async <Done>({
  submit,
  find,
  idOf,
  ...once
}: Placing<Done>): Promise<Submitted<Done>> =>
  toSubmitted<Done>(
    await sendOnce<Reply<Done>>(
      submit,
      async (isNew) => {
        const done = await find(isNew);
        return done && { done };
      },
      { ...once, idsOf: ({ done }) => [done && idOf(done)] },
    ),
  );
