import { ApolloLink } from '@apollo/client';
import { BaseBatchHttpLink } from '@apollo/client/link/batch-http';
import { BaseHttpLink } from '@apollo/client/link/http';
import { isSubscriptionOperation } from '@apollo/client/utilities';
import { Config } from '../../config';
import { noteServerTime } from '../../utils/serverTime';
import { BATCH_HTTP_OPTIONS, EndPointContext } from '../constants';
import { eventStreamLink } from './eventStreamLink';
import { stockWebSocketEndPoint } from './stockWebSocketEndPoint';

const URLS: Partial<Record<EndPointContext, string>> = {
  [EndPointContext.APP]: Config.RN_APP_API,
  [EndPointContext.Stock]: Config.RN_STOCK_NEW_API,
  [EndPointContext.FRSStock]: Config.RN_STOCK_FRS_API,
  [EndPointContext.NewsChat]: Config.RN_STOCK_NEWS_CHAT_API,
};

const endPointOf = (operation: ApolloLink.Operation) => operation.getContext().endPoint as EndPointContext;

/** Every answer tells what time it is. */
const fetchWithTime: typeof fetch = async (input, init) => {
  const response = await fetch(input, init);
  noteServerTime(response.headers.get('date'));
  return response;
};

const options = {
  fetch: fetchWithTime,
  uri: (operation: ApolloLink.Operation) => URLS[endPointOf(operation)] ?? Config.RN_STOCK_API,
  // Only a plain JSON reply lets the client see the status of a refused request.
  headers: { accept: 'application/json' },
};

export const httpLink = ApolloLink.split(
  (operation) => endPointOf(operation) === EndPointContext.StockWebSocket,
  stockWebSocketEndPoint,
  ApolloLink.split(
    (operation) => isSubscriptionOperation(operation.query),
    eventStreamLink(options.uri),
    new BaseHttpLink(options),
  ),
);

const SINGLE: readonly EndPointContext[] = [EndPointContext.NewsChat, EndPointContext.StockWebSocket];

export const httpBatchLink = ApolloLink.split(
  (operation) => SINGLE.includes(endPointOf(operation)),
  httpLink,
  new BaseBatchHttpLink({ ...options, ...BATCH_HTTP_OPTIONS }),
);

export const rootHttpLink = ApolloLink.split(
  (operation) => operation.getContext().isBatched === true,
  httpBatchLink,
  httpLink,
);
