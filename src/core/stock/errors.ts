import type { ApiError } from '../graphql/errors';

/** What the server says of a refused call: the key of its message, and what it adds. */
export const getErrorData = (error: unknown): { message?: string; metadata?: unknown } => {
  const [first] = (error as ApiError | undefined)?.graphQLErrors ?? [];
  return { message: first?.message, metadata: first?.details };
};
