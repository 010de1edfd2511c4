import type { ApolloClient } from '@apollo/client';
import { appGraphql } from './documents';

/** The server that an operation's context names as `endPoint`. */
export const EndPointContext = {
  APP: 0,
  WSStock: 1,
  FRSStock: 2,
  Stock: 3,
  StockWebSocket: 4,
  NewsChat: 5,
} as const;
export type EndPointContext = (typeof EndPointContext)[keyof typeof EndPointContext];

/** A caller's own context replaces the default one whole, so it must name its endpoint. */
export const DEFAUTLT_OPTIONS = {
  watchQuery: { fetchPolicy: 'no-cache' },
  query: { fetchPolicy: 'no-cache', context: { endPoint: EndPointContext.APP } },
  mutate: { fetchPolicy: 'no-cache', context: { endPoint: EndPointContext.APP } },
} satisfies ApolloClient.DefaultOptions;

export const BATCH_HTTP_OPTIONS = { batchMax: 5, batchInterval: 100 };

export const REFRESH_TOKEN = appGraphql(`
  mutation refreshToken(
    $access_token: String
    $refresh_token: String
    $client_id: ID
    $fcm_token: String
    $app_instance_id: String
  ) {
    refresh_token(
      input: {
        access_token: $access_token
        refresh_token: $refresh_token
        client_id: $client_id
        fcm_token: $fcm_token
        app_instance_id: $app_instance_id
      }
    ) {
      access_token
      refresh_token
      user {
        id
      }
    }
  }
`);
