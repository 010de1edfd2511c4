import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { DEFAUTLT_OPTIONS } from './constants';
import { errorLink } from './errors';
import { examineOnce } from './examineOnce';
import { authenticationLink } from './links/authenticationLink';
import { frameLink } from './links/frameLink';
import { outcomeLink } from './links/outcomeLink';
import { refreshTokenLink } from './links/refreshTokenLink';
import { requestIdLink } from './links/requestIdLink';
import { rootHttpLink } from './links/rootHttpLink';
import { timeoutLink } from './links/timeoutLink';

export const client = new ApolloClient({
  link: ApolloLink.from([
    errorLink,
    timeoutLink,
    refreshTokenLink,
    authenticationLink,
    requestIdLink,
    outcomeLink,
    frameLink,
    rootHttpLink,
  ]),
  cache: new InMemoryCache(),
  defaultOptions: DEFAUTLT_OPTIONS,
});

examineOnce(client);
