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

/** Sends a query to one endpoint and never fails: a failure gives empty data and the error. */
export const safeQuery =
  <Endpoint extends string>(endPoint: EndPointContext, onFailure?: (error: ApiError) => void) =>
  async <Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    { variables, context }: SafeOptions<V> = {},
  ): Promise<SafeAnswer<Result>> => {
    try {
      const { data } = await client.query({
        query: query as DocumentNode,
        variables,
        context: { ...context, endPoint },
        fetchPolicy: 'no-cache',
      });
      return { data: data as Result | undefined };
    } catch (failure) {
      onFailure?.(failure as ApiError);
      return { data: {}, error: asText(failure as ApiError) };
    }
  };

/**
 * A hook for a query of one endpoint that runs when it is asked to and never fails. The run function stays the same and
 * keeps to the hook's first options; the options of a call replace them. The latest call decides what is shown, and what
 * was read stands when it can't be read anew.
 */
export const safeQueryHook = <Endpoint extends string>(
  endPoint: EndPointContext,
  onFailure?: (error: ApiError) => void,
) => {
  const ask = safeQuery<Endpoint>(endPoint, onFailure);
  return function useSafeQuery<Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    options: SafeOptions<V> = {},
  ) {
    const [state, setState] = useState<SafeAnswer<Result> & { loading: boolean }>({ loading: true });

    const [run] = useState(() => {
      let latest = 0;
      let asked: string | undefined;
      return async (call?: { variables?: V }): Promise<SafeAnswer<Result>> => {
        const { variables } = call ?? options;
        const own = (latest += 1);
        const isRepeated = asked === JSON.stringify(variables);
        asked = JSON.stringify(variables);
        const answer = await ask(query, { variables, context: options.context });
        const { error } = answer;
        if (own === latest)
          setState(({ data }) => ({
            loading: false,
            error,
            data: error ? (isRepeated ? data : undefined) : answer.data,
          }));
        return answer;
      };
    });

    return [run, state] as const;
  };
};
