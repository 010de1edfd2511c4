import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { from, mergeMap } from 'rxjs';
import { DEFAUTLT_OPTIONS } from './constants';
import { errorLink } from './errors';
import { examineOnce } from './examineOnce';
import { frameLink } from './links/frameLink';
import { outcomeLink } from './links/outcomeLink';
import { refreshTokenLink } from './links/refreshTokenLink';
import { roomLink } from './links/roomLink';
import { rootHttpLink } from './links/rootHttpLink';
import { sharingLink } from './links/sharingLink';
import { timeoutLink } from './links/timeoutLink';

/** Keys, ciphers and hashes come with the first request. */
const signingLink = new ApolloLink((operation, forward) =>
  from(import('./links/signing')).pipe(mergeMap(({ signing }) => signing.request(operation, forward))),
);

export const client = new ApolloClient({
  link: ApolloLink.from([
    sharingLink,
    frameLink,
    errorLink,
    timeoutLink,
    roomLink,
    refreshTokenLink,
    signingLink,
    outcomeLink,
    rootHttpLink,
  ]),
  cache: new InMemoryCache(),
  queryDeduplication: false,
  defaultOptions: DEFAUTLT_OPTIONS,
});

examineOnce(client);
