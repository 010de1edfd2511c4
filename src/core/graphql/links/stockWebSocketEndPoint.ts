import { ApolloLink } from '@apollo/client';
import { from, switchMap } from 'rxjs';

/** Its connection's code comes with the first operation that is sent there. */
export const stockWebSocketEndPoint = new ApolloLink((operation) =>
  from(import('./stockSocket')).pipe(switchMap(({ stockSocket }) => stockSocket.request(operation))),
);
