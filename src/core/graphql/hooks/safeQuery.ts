import type { DocumentNode } from 'graphql';
import { useState } from 'react';
import { dataUntilAnswered, useReading } from '../../reading/useReading';
import type { EndPointContext } from '../constants';
import type { DocumentOf } from '../documents';
import type { ApiError } from '../errors';
import { sendQuery } from './sendQuery';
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

type Document<Result, V> = DocumentOf<string, Result, V>;

const queryAt =
  (endPoint: EndPointContext, onFailure?: (error: ApiError) => void) =>
  async <Result, V>(
    query: Document<Result, V>,
    { variables, context }: SafeOptions<V>,
  ): Promise<{ data?: Result; error?: Error }> => {
    try {
      const { data } = await sendQuery<Result>(endPoint, query as DocumentNode, {
        variables: variables as Variables,
        context,
      });
      return { data };
    } catch (failure) {
      onFailure?.(failure as ApiError);
      return { error: asText(failure as ApiError) };
    }
  };

const withData = <Result>({ data, error }: { data?: Result; error?: Error }): SafeAnswer<Result> =>
  error ? { data: {}, error } : { data };

/** Sends a query to one endpoint and never fails: a failure gives empty data and the error. */
export const safeQuery = <Endpoint extends string>(
  endPoint: EndPointContext,
  onFailure?: (error: ApiError) => void,
) => {
  const ask = queryAt(endPoint, onFailure);
  return async <Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    options: SafeOptions<V> = {},
  ) => withData(await ask(query, options));
};

/**
 * A hook for a query of one endpoint that runs when it is asked to and never fails. The run function stays the same and
 * keeps to the hook's first options; the options of a call replace them. `loading` is true until the first answer, and
 * what was read about something else stands until it is replaced.
 */
export const safeQueryHook = <Endpoint extends string>(
  endPoint: EndPointContext,
  onFailure?: (error: ApiError) => void,
) => {
  const send = queryAt(endPoint, onFailure);
  return function useSafeQuery<Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    options: SafeOptions<V> = {},
  ) {
    const { known, ask } = useReading<Result, Error>();
    const [run] = useState(() => async (call?: { variables?: V }): Promise<SafeAnswer<Result>> => {
      const { variables } = call ?? options;
      const question = () => send(query, { variables, context: options.context });
      const { answer } = await ask(question, { about: JSON.stringify(variables) });
      return withData(answer);
    });
    const state = {
      get loading() {
        return !known().isAnswered;
      },
      get data(): Partial<Result> | undefined {
        return dataUntilAnswered(known());
      },
      get error() {
        return known().error;
      },
    };
    return [run, state] as const;
  };
};
