import { ApolloLink } from '@apollo/client';
import { authenticationLink } from './authenticationLink';
import { requestIdLink } from './requestIdLink';

/** Says who asks, and signs what has to be signed. */
export const signing = ApolloLink.from([authenticationLink, requestIdLink]);
