import type { DocumentNode } from 'graphql';
import { useState } from 'react';
import { client } from '../client';
import type { EndPointContext } from '../constants';
import type { DocumentOf } from '../documents';
import type { ApiError } from '../errors';
import type { Variables } from './types';

interface SafeAnswer<Result> {
  /** Empty after a failure. */
  data?: Partial<Result>;
  error?: Error;
}

interface SafeOptions<V> {
  variables?: V;
  context?: Record<string, unknown>;
}

/** The failure as one message. Callers test the data and show a text of their own. */
const asText = ({ name, message, graphQLErrors }: ApiError) =>
  new Error(JSON.stringify({ name, message, graphQLErrors }));

/**
 * A hook for a query of one endpoint that runs when it is asked to and never fails: a failure gives empty data and the
 * error. The run function stays the same and keeps to the hook's first options; the options of a call replace them.
 */
export const safeQueryHook = <Endpoint extends string>(
  endPoint: EndPointContext,
  onFailure?: (error: ApiError) => void,
) =>
  function useSafeQuery<Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    options: SafeOptions<V> = {},
  ) {
    const [state, setState] = useState<SafeAnswer<Result> & { loading: boolean }>({ loading: true });

    const [run] = useState(() => async (call?: { variables?: V }): Promise<SafeAnswer<Result>> => {
      const { variables } = call ?? options;
      const context = { ...options.context, endPoint };
      try {
        const { data } = await client.query({
          query: query as DocumentNode,
          variables,
          context,
          fetchPolicy: 'no-cache',
        });
        const answer = { data: data as Result | undefined };
        setState({ loading: false, ...answer });
        return answer;
      } catch (failure) {
        const error = asText(failure as ApiError);
        setState({ loading: false, error });
        onFailure?.(failure as ApiError);
        return { data: {}, error };
      }
    });

    return [run, state] as const;
  };
