import type { FetchPolicy, WatchQueryFetchPolicy } from '@apollo/client';
import { useCallback, useEffect } from 'react';
import { dataIn, repeat, useReading, useReturning } from '../../reading';
import { useLatest } from '../../utils/useLatest';
import { client } from '../client';
import type { EndPointContext } from '../constants';
import type { DocumentOf } from '../documents';
import type { ApiError } from '../errors';
import { sendQuery } from './sendQuery';
import type { Answer, CallOptions, Variables, WithVariables } from './types';

export interface QueryOptions<Result> extends CallOptions<Result> {
  fetchPolicy?: WatchQueryFetchPolicy;
  /** In ms. */
  pollInterval?: number;
  skip?: boolean;
}

/** What is in the client's cache is shown at once, and then renewed. */
const SHOWN_AT_ONCE = 'cache-and-network';

/**
 * A query hook of one endpoint. It runs at once, again whenever the variables change or the customer comes back to the
 * screen, and on `refetch`. `loading` is true while there is nothing to show yet; with data there, a refetch leaves it
 * and the data alone. The handlers run at each answer, as long as the component is there; a failure
 * without a handler goes to `tell`. `renew` is for `useWhile`: nobody has asked for that, so its failure stays silent.
 */
export const queryHook = <Endpoint extends string>(
  endPoint: EndPointContext,
  defaultPolicy: WatchQueryFetchPolicy,
  tell?: (error: ApiError) => void,
) =>
  function useEndpointQuery<Result, V extends Variables>(
    document: DocumentOf<Endpoint, Result, V>,
    ...[given]: WithVariables<QueryOptions<Result>, V>
  ) {
    const options = { fetchPolicy: defaultPolicy, ...given } as QueryOptions<Result> & { variables?: V };
    const { variables, fetchPolicy, pollInterval = 0, skip = false } = options;
    const { known, ask } = useReading<Result, ApiError>(skip ? undefined : 'first');
    const latest = useLatest({ document, options });
    const about = JSON.stringify(variables);

    const read = useCallback(
      async (isRepeated: boolean): Promise<Answer<Result>> => {
        const { document: query, options: now } = latest.current;
        const policy = now.fetchPolicy === SHOWN_AT_ONCE ? 'network-only' : (now.fetchPolicy as FetchPolicy);
        const send = () => sendQuery<Result>(endPoint, query, { ...now, fetchPolicy: policy });
        const { answer, isNewest } = await ask(send, { about: JSON.stringify(now.variables) });
        const { onCompleted, onError = tell } = latest.current.options;
        if (isNewest && answer.data) onCompleted?.(answer.data);
        if (isNewest && answer.error && !isRepeated) onError?.(answer.error);
        return answer;
      },
      [ask, latest],
    );
    const refetch = useCallback(() => read(false), [read]);
    const renew = useCallback(() => read(true), [read]);

    useEffect(() => {
      if (!skip) void refetch();
    }, [about, skip, refetch]);
    useReturning(() => {
      if (!skip) void refetch();
    });
    useEffect(
      () => (pollInterval && !skip ? repeat(refetch, pollInterval) : undefined),
      [pollInterval, skip, refetch],
    );

    const dataOf = () => {
      const data = skip ? undefined : dataIn(known(), about);
      const isCached = !data && !skip && fetchPolicy === SHOWN_AT_ONCE;
      return isCached ? (client.readQuery<Result>({ query: document, variables }) ?? undefined) : data;
    };
    return {
      get data() {
        return dataOf();
      },
      get error() {
        return known().error;
      },
      get loading() {
        return !skip && !dataOf() && (!!known().purpose || known().asked !== about);
      },
      refetch,
      renew,
    };
  };
