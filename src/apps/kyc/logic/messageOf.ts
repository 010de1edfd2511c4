import type { ApiError } from '@/core/graphql';

/** What the server said, a text's key; else what went wrong on the way. */
export const messageOf = (error: unknown): string => {
  const { graphQLErrors, message = '' } = error as Partial<ApiError>;
  return graphQLErrors?.[0]?.message ?? message;
};
