import { ApolloLink, type ErrorLike } from '@apollo/client';
import type { GraphQLFormattedError } from 'graphql';
import { map } from 'rxjs';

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

/** Outermost in the chain: every caller of the client gets the server's errors in the same form. */
export const errorLink = new ApolloLink((operation, forward) =>
  forward(operation).pipe(
    map((result) => {
      const errors = 'errors' in result ? result.errors : undefined;
      if (errors?.length) throw new ServerAnsweredErrors(errors);
      return result;
    }),
  ),
);
