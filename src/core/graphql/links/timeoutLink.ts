import { ApolloLink } from '@apollo/client';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { throwError, timeout } from 'rxjs';
import { Config, readTimeout } from '../../config';
import { reportFailure } from './reportFailure';

const REQUEST_TIMEOUT = readTimeout(Config.REQUEST_TIMEOUT);

/** Stands before the token refresh: what has timed out is neither renewed nor sent again. */
export const timeoutLink = new ApolloLink((operation, forward) => {
  const result = forward(operation);
  if (isSubscriptionOperation(operation.query)) return result;
  const fail = () => {
    const error = new Error(`No answer within ${REQUEST_TIMEOUT} ms`);
    reportFailure(operation, error);
    return throwError(() => error);
  };
  return result.pipe(timeout({ first: REQUEST_TIMEOUT, with: fail }));
});
