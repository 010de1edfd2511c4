import { ApolloLink } from '@apollo/client';
import { print } from 'graphql';
import { Observable } from 'rxjs';
import { followEvents } from '@/platform/server-events';
import { store } from '../../state';
import { bearer } from '../newestToken';

/** Subscriptions at an endpoint's own address: a stream of events, which a new connection takes up when it breaks. */
export const eventStreamLink = (addressOf: (operation: ApolloLink.Operation) => string) =>
  new ApolloLink(
    (operation) =>
      new Observable((observer) => {
        const { query, variables } = operation;
        const body = JSON.stringify({ query: print(query), variables });
        const request = () => ({
          method: 'POST' as const,
          body,
          headers: {
            ...(operation.getContext().headers as Record<string, string>),
            authorization: bearer(store.getState().auth.accessToken),
            'content-type': 'application/json',
          },
        });
        return followEvents(
          addressOf(operation),
          ({ name, data }) => {
            if (name === 'next') observer.next(JSON.parse(data) as ApolloLink.Result);
          },
          request,
        );
      }),
  );
