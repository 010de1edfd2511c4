// Subscriptions, and nothing else: the schema of the `stock` endpoint over a websocket.
import type { Server } from 'node:http';
import { GraphQLError, subscribe, type GraphQLSchema } from 'graphql';
import { CloseCode } from 'graphql-ws';
import { useServer as serveSocket } from 'graphql-ws/use/ws';
import { WebSocketServer } from 'ws';
import { endWith } from '../identity/listening.ts';
import { readCaller } from '../identity/sessions.ts';
import { createContext } from './context.ts';
import { writeError } from './graphql.ts';
import { checkQuestion } from './questions.ts';
import type { Store } from './store.ts';

const PATH = '/graphql/socket';
/** In bytes. */
const LARGEST_MESSAGE = 100_000;

export const attachSocket = (server: Server, store: Store, schema: GraphQLSchema) => {
  const socketServer = new WebSocketServer({ server, path: PATH, maxPayload: LARGEST_MESSAGE });
  const callerOfConnection = (parameters: Record<string, unknown> | undefined) =>
    parameters?.authToken
      ? readCaller(store, String(parameters.authToken))
      : { session: null, customer: null };
  serveSocket(
    {
      schema,
      // What changes something is signed, and comes as a request.
      execute: () => ({ errors: [new GraphQLError('invalid_request_signature')] }),
      subscribe: (args) => {
        checkQuestion(args);
        return subscribe(args);
      },
      onConnect: ({ connectionParams, extra: { socket } }) => {
        const caller = callerOfConnection(connectionParams);
        socket.once(
          'close',
          endWith(store, caller?.session, () => socket.close(CloseCode.Forbidden)),
        );
        return caller !== undefined;
      },
      context: ({ connectionParams, extra }) => {
        const request = new Request(`http://${extra.request.headers.host ?? 'localhost'}${PATH}`);
        const caller = callerOfConnection(connectionParams) ?? { session: null, customer: null };
        return createContext(store, request, caller);
      },
      onError: (_, __, ___, errors) => errors.map(writeError),
      onNext: (_, __, ___, ____, result) =>
        result.errors ? { ...result, errors: result.errors.map(writeError) } : undefined,
    },
    socketServer,
  );
  return socketServer;
};
