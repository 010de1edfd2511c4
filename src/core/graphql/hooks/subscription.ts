import { useSubscription } from '@apollo/client/react';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Config, readTimeout } from '../../config';
import { STSocketError } from '../../constants/stock';
import { useLatest } from '../../utils/useLatest';
import { client } from '../client';
import { EndPointContext } from '../constants';
import type { DocumentOf } from '../documents';
import type { ApiError } from '../errors';
import type { Variables, WithVariables } from './types';

const SOCKET_TIMEOUT = readTimeout(Config.SOCKET_TIMEOUT);
const endPoint = EndPointContext.StockWebSocket;

interface SubscriptionOptions<Result> {
  skip?: boolean;
  onData?: (options: { data: { data?: Result } }) => void;
  onError?: (error: ApiError) => void;
}

/** Follows a subscription for as long as the component is there. */
export const useStockSubcription = <Result, V extends Variables>(
  document: DocumentOf<'Stock', Result, V>,
  ...[options]: WithVariables<SubscriptionOptions<Result>, V>
) => {
  const result = useSubscription<Result, Variables>(document, {
    ...(options as object),
    client,
    context: { endPoint },
  });
  return { ...result, data: result.data as Result | undefined, error: result.error as ApiError | undefined };
};

export interface SocketObserver<Result> {
  next?: (event: { data?: Result }) => void;
  error?: (error: ApiError) => void;
}

interface SocketState<Result> {
  data?: Result;
  error?: ApiError | STSocketError;
}

/**
 * A subscription that starts when it is asked to. After the socket's time-out it closes and reports SOCKET_TIME_OUT,
 * also when data has come: the screen then asks for the final status once. A new subscription takes the place of the
 * earlier one and of its count-down.
 */
export const useLazyStockSubcription = <Result, V extends Variables>(
  query: DocumentOf<'Stock', Result, V>,
  observer: SocketObserver<Result> = {},
  options: { variables?: V } = {},
  hasTimeout = true,
) => {
  const [state, setState] = useState<SocketState<Result>>({});
  const open = useRef<{ unsubscribe: () => void }>(undefined);
  const countdown = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest({ observer, options });

  const closeConnection = useCallback(() => {
    open.current?.unsubscribe();
    open.current = undefined;
  }, []);

  const onSubcribe = useCallback(
    (call?: { variables?: V }) => {
      closeConnection();
      clearTimeout(countdown.current);
      const fail = (error: ApiError) =>
        latest.current.observer.error ? latest.current.observer.error(error) : setState({ error });
      const take = (data: Result | undefined) =>
        latest.current.observer.next ? latest.current.observer.next({ data }) : setState({ data });

      open.current = client
        .subscribe<Result, Variables>({
          query,
          variables: (call ?? latest.current.options).variables as Variables,
          context: { endPoint },
          fetchPolicy: 'no-cache',
        })
        .subscribe({
          next: ({ data, error }) => (error ? fail(error as ApiError) : take(data as Result | undefined)),
          error: fail,
        });
      if (!hasTimeout) return;
      countdown.current = setTimeout(() => {
        setState({ error: STSocketError.SOCKET_TIME_OUT });
        closeConnection();
      }, SOCKET_TIMEOUT);
    },
    [closeConnection, hasTimeout, latest, query],
  );

  useEffect(
    () => () => {
      clearTimeout(countdown.current);
      closeConnection();
    },
    [closeConnection],
  );

  return [onSubcribe, state, closeConnection] as const;
};
