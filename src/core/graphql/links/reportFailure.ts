import type { ApolloLink } from '@apollo/client';
import type { ServerError } from '@apollo/client/errors';
import { print } from 'graphql';
import { services } from '../services';

/** The GraphQL errors that a failed reply carried, as JSON text. */
const errorsIn = (error: unknown) => {
  try {
    return JSON.stringify((JSON.parse((error as ServerError).bodyText) as { errors?: unknown }).errors) ?? '';
  } catch {
    return '';
  }
};

/** Logs a request that failed. Its variables are the customer's and stay here. */
export const reportFailure = ({ operationName, query }: ApolloLink.Operation, error: unknown) => {
  const { name, message, statusCode } = error as Partial<ServerError>;
  const data = [
    errorsIn(error),
    JSON.stringify({ name, message, statusCode }),
    JSON.stringify({ operationName, query: print(query) }),
  ].join('-');
  services.logEvent('graphql_error', { data });
};
