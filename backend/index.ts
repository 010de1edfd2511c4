import { domains } from './domains.ts';
import { createClock } from './frame/clock.ts';
import type { Domain } from './frame/domain.ts';
import { createHandler } from './frame/http.ts';
import { listen } from './frame/listen.ts';
import type { Store } from './frame/store.ts';

export { seededCustomers } from './identity/seeds.ts';
export type { Store };

export interface BackendOptions {
  /** Opens `/control/...`: for tests and development only. */
  controls?: boolean;
  /** A folder that is served for every other path: the built browser app. */
  staticFolder?: string;
}

type Controls = {
  [Name in keyof typeof domains]: (typeof domains)[Name] extends { controls: (store: Store) => infer C }
    ? C
    : Record<string, never>;
};

/** A back end with a state of its own, without a port: pass its `fetch` to whoever calls it. */
export const createBackend = ({ controls = false, staticFolder }: BackendOptions = {}) => {
  const store: Store = { clock: createClock(), customers: new Map() };
  const all: [string, Domain][] = Object.entries(domains);
  for (const [, domain] of all) domain.seed?.(store);
  const control = Object.fromEntries(
    all.map(([name, domain]) => [name, domain.controls?.(store) ?? {}]),
  ) as Controls;
  const handle = createHandler({
    store,
    domains: all.map(([, domain]) => domain),
    controls: controls ? control : undefined,
    staticFolder,
  });
  return {
    store,
    control,
    fetch: (input: string | URL | Request, init?: RequestInit) => handle(new Request(input, init)),
    close: () => {},
  };
};

export type Backend = ReturnType<typeof createBackend>;

/** A back end that listens. Port 0 takes a free one. */
export const startBackend = async ({ port = 4000, ...options }: BackendOptions & { port?: number } = {}) => {
  const backend = createBackend(options);
  const server = await listen(port, backend.fetch);
  return {
    ...backend,
    ...server,
    close: async () => {
      backend.close();
      await server.close();
    },
  };
};
