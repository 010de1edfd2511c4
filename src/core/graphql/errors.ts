import { ApolloLink, type ErrorLike } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { map, tap } from 'rxjs';

/** An error of the server; its message is a translation key. */
export interface ServerMessage extends GraphQLFormattedError {
  key?: string;
  details?: unknown;
}

/** What the broker answers to a wrong code, in place of a key. */
export const WRONG_CODE = 'Invalid code';

/** A failed call. `graphQLErrors` is there when the server answered errors, and not when the request itself failed. */
export interface ApiError extends ErrorLike {
  graphQLErrors?: readonly ServerMessage[];
}

/** The errors of a reply, as one error whose message is that of the first. */
class ServerAnsweredErrors extends Error implements ApiError {
  override name = 'ServerAnsweredErrors';

  constructor(readonly graphQLErrors: readonly ServerMessage[]) {
    super(graphQLErrors[0]?.message);
  }
}

let failures = 0;

/** Tells later whether a call has failed since: many callers answer nothing then, as they do when there is nothing. */
export const watchFailures = () => {
  const before = failures;
  return () => failures > before;
};

/** Outermost in the chain: every caller of the client gets the server's errors in the same form. */
export const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      const errors = 'errors' in result ? result.errors : undefined;
      if (errors?.length) throw new ServerAnsweredErrors(errors);
      return result;
    }),
    tap({ error: () => void (failures += 1) }),
  ),
);
