import { GraphQLWsLink } from '@apollo/client/link/subscriptions';
import { createClient } from 'graphql-ws/client';
import { Config } from '../../config';
import { store } from '../../state';

export const stockSocket = new GraphQLWsLink(
  createClient({
    url: Config.RN_STOCK_WEB_SOCKET,
    connectionParams: () => ({ authToken: store.getState().auth.accessToken }),
  }),
);
