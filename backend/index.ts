import { domains } from './domains.ts';
import { createClock } from './frame/clock.ts';
import type { Domain } from './frame/domain.ts';
import { createGraphql } from './frame/graphql.ts';
import { createHandler, type AnyControls } from './frame/http.ts';
import { listen } from './frame/listen.ts';
import { readSettings } from './frame/settings.ts';
import { attachSocket } from './frame/socket.ts';
import type { Store } from './frame/store.ts';

export { seededCustomers } from './identity/seeds.ts';
export type { Store };

export interface BackendOptions {
  /** Opens `/control/...`: for tests and development only. */
  controls?: boolean;
  /** A folder that is served for every other path: the built browser app. */
  staticFolder?: string;
}

export type Controls = {
  [Name in keyof typeof domains]: (typeof domains)[Name] extends { controls: (store: Store) => infer C }
    ? C
    : Record<string, never>;
};

const all: [name: string, domain: Domain][] = Object.entries(domains);
const graphql = createGraphql(all.map(([, domain]) => domain));
const routes = all.flatMap(([, domain]) => Object.entries(domain.routes ?? {}));

const createStore = (): Store => {
  const store: Store = { clock: createClock(), settings: readSettings(), customers: new Map() };
  for (const [, domain] of all) domain.seed?.(store);
  return store;
};

/** A back end with a state of its own, without a port: pass its `fetch` to whoever calls it. */
export const createBackend = ({ controls = false, staticFolder }: BackendOptions = {}) => {
  const store = createStore();
  const control: AnyControls = Object.fromEntries(
    all.map(([name, domain]) => [name, domain.controls?.(store) ?? {}]),
  );
  const handle = createHandler({
    store,
    routes,
    graphql: graphql.handlerOf,
    controls: controls ? control : undefined,
    staticFolder,
  });
  return {
    store,
    control: control as Controls,
    fetch: (input: string | URL | Request, init?: RequestInit) => {
      for (const [, domain] of all) domain.catchUp?.(store);
      return handle(new Request(input, init));
    },
    close: () => {},
  };
};

export type Backend = ReturnType<typeof createBackend>;

/** A back end that listens. Port 0 takes a free one. */
export const startBackend = async ({ port = 4000, ...options }: BackendOptions & { port?: number } = {}) => {
  const backend = createBackend(options);
  const { server, ...address } = await listen(port, backend.fetch);
  const sockets = attachSocket(server, backend.store, graphql.schemaOf('stock'));
  const close = async () => {
    for (const socket of sockets.clients) socket.terminate();
    server.closeAllConnections();
    await new Promise((resolve) => server.close(resolve));
  };
  return { ...backend, ...address, close };
};
