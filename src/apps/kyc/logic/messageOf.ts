import type { ApiError } from '@/core/graphql';

/** What the server said, a text's key; a request that got no answer has the usual one. */
export const messageOf = (error: unknown): string =>
  (error as Partial<ApiError>).graphQLErrors?.[0]?.message ?? 'common.error';
