import type { FetchPolicy } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { useCallback, useRef } from 'react';
import { useLatest } from '../../utils/useLatest';
import { client } from '../client';
import type { EndPointContext } from '../constants';
import type { DocumentOf } from '../documents';
import type { ApiError } from '../errors';
import type { SentOnce } from '../links/requestIdLink';
import type { Answer, CallOptions, Variables } from './types';
import { useReadState } from './useReadState';

interface CallState<Result> extends Answer<Result> {
  called: boolean;
  loading: boolean;
}

type Options<Result, V> = CallOptions<Result> & { variables?: Partial<V> };
type Send<Result> = (options: Options<Result, Variables>) => Promise<Answer<Result>>;

/**
 * A call that starts when it is asked for. The options of one call stand over those of the hook, and the latest call
 * decides the state. A failure goes to `onError`; without one it rejects the call when `rejects` is set.
 */
const useCall = <Result, V extends Variables>(
  send: Send<Result>,
  hook: Options<Result, V>,
  rejects: boolean,
) => {
  const [read, change] = useReadState<CallState<Result>>({ called: false, loading: false });
  const latest = useLatest({ send, hook });
  const calls = useRef({ count: 0, variables: '' });

  const run = useCallback(
    async (call?: Options<Result, V>): Promise<Answer<Result>> => {
      const { send: ask, hook: own } = latest.current;
      const options = { ...own, ...call, variables: { ...own.variables, ...call?.variables } };
      const variables = JSON.stringify(options.variables);
      const isRepeated = variables === calls.current.variables;
      const count = calls.current.count + 1;
      calls.current = { count, variables };

      change(({ data }) => ({ called: true, loading: true, data: isRepeated ? data : undefined }));
      const answer = await ask(options).then(
        ({ data }): Answer<Result> => ({ data }),
        (error: ApiError): Answer<Result> => ({ error }),
      );
      // What was read stands when it can't be read anew.
      const finish = ({ data }: CallState<Result>): CallState<Result> => ({
        called: true,
        loading: false,
        data: isRepeated ? data : undefined,
        ...answer,
      });
      if (count === calls.current.count) change(finish);

      if (answer.data) options.onCompleted?.(answer.data);
      if (answer.error && !options.onError && rejects) throw answer.error;
      if (answer.error) options.onError?.(answer.error);
      return answer;
    },
    [latest, rejects, change],
  );

  const reset = useCallback(() => {
    calls.current.count += 1;
    change(() => ({ called: false, loading: false }));
  }, [change]);

  const state = {
    get called() {
      return read().called;
    },
    get loading() {
      return read().loading;
    },
    get data() {
      return read().data;
    },
    get error() {
      return read().error;
    },
    reset,
  };
  return [run, state] as const;
};

/** Sends a mutation to one endpoint; `onFailure` sees a failure first. */
const mutate =
  (endPoint: EndPointContext, onFailure?: (error: ApiError) => void) =>
  async <Result>(
    mutation: DocumentNode,
    { variables, context }: Options<Result, Variables>,
  ): Promise<Answer<Result>> => {
    try {
      return (await client.mutate({
        mutation,
        variables,
        context: { ...context, endPoint },
        fetchPolicy: 'no-cache',
      })) as Answer<Result>;
    } catch (error) {
      onFailure?.(error as ApiError);
      throw error;
    }
  };

/**
 * A mutation hook of one endpoint. A failed call rejects unless there is an error handler. `onFailure` sees each
 * failure first, and then no call rejects.
 */
export const mutationHook = <Endpoint extends string>(
  endPoint: EndPointContext,
  onFailure?: (error: ApiError) => void,
) => {
  const send = mutate(endPoint, onFailure);
  return function useEndpointMutation<Result, V extends Variables>(
    mutation: DocumentOf<Endpoint, Result, V>,
    options: Options<Result, V> = {},
  ) {
    return useCall<Result, V>((given) => send<Result>(mutation as DocumentNode, given), options, !onFailure);
  };
};

/** Sends a mutation to one endpoint outside of a component and never rejects. */
export const safeMutation =
  <Endpoint extends string>(endPoint: EndPointContext, onFailure?: (error: ApiError) => void) =>
  <Result, V extends Variables>(
    mutation: DocumentOf<Endpoint, Result, V>,
    variables: V,
    /** Of a wish that must not be done twice. */
    context?: SentOnce,
  ): Promise<Answer<Result>> =>
    mutate(endPoint, onFailure)<Result>(mutation as DocumentNode, {
      variables,
      context: { ...context },
    }).catch((error: ApiError) => ({ error }));

/** A hook for a query of one endpoint that runs when it is asked to; it never rejects. */
export const lazyQueryHook = <Endpoint extends string>(endPoint: EndPointContext) =>
  function useEndpointLazyQuery<Result, V extends Variables>(
    query: DocumentOf<Endpoint, Result, V>,
    { fetchPolicy = 'no-cache', ...options }: Options<Result, V> & { fetchPolicy?: FetchPolicy } = {},
  ) {
    const send: Send<Result> = async ({ variables, context }) =>
      (await client.query({
        query: query as DocumentNode,
        variables,
        context: { ...context, endPoint },
        fetchPolicy,
      })) as Answer<Result>;
    return useCall<Result, V>(send, options, false);
  };
