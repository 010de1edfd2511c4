import { setImmediate } from 'node:timers/promises';
import { takenAnywhere } from './bank/transfers.ts';
import { sentBackTo } from './bank/unasked.ts';
import { domains } from './domains.ts';
import { createClock } from './frame/clock.ts';
import { behindTheScenes } from './frame/backstage.ts';
import type { Domain, Route } from './frame/domain.ts';
import { createFiles } from './frame/uploadedFiles.ts';
import { createGraphql } from './frame/graphql.ts';
import { createHandler, type AnyControls } from './frame/http.ts';
import { listen } from './frame/listen.ts';
import { COST } from './frame/secrets.ts';
import { readSettings } from './frame/settings.ts';
import { attachSocket } from './frame/socket.ts';
import { readSnapshot, writeSnapshot, type Store } from './frame/store.ts';
import { hasLeft } from './identity/accounts.ts';

export { seededCustomers } from './identity/seeds.ts';
export type { Store };

export interface BackendOptions {
  /** Opens `/control/...`: for tests and development only. */
  controls?: boolean;
  /** A folder that is served for every other path: the built browser app. */
  staticFolder?: string;
  /** Time passes by itself. Otherwise it stands still until a control moves it. */
  timePasses?: boolean;
  /** When time begins that stands still, if not now. */
  begins?: number;
  /** What an earlier back end knew at its end. */
  snapshot?: Buffer;
  /** What it knows outlives the process. */
  isKept?: boolean;
  /** Where uploads outlive the process. */
  uploads?: string;
}

export type Controls = {
  [Name in keyof typeof domains]: (typeof domains)[Name] extends { controls: (store: Store) => infer C }
    ? C
    : Record<string, never>;
};

const all: [name: string, domain: Domain][] = Object.entries(domains);
const graphql = createGraphql(all.map(([, domain]) => domain));
const routes = all.flatMap(([, domain]) => Object.entries(domain.routes ?? {}));
const backstage = all
  .flatMap(([, domain]) => Object.entries(domain.backstage ?? {}))
  .map(([prefix, route]) => [prefix, behindTheScenes(route)] as [string, Route]);

/** Lets every domain do what is due. Of a running back end one that fails stops, and the others go on. */
const catcherUp = (store: Store, timePasses = false) => {
  const stopped = new Set<Domain>();
  return () => {
    for (const [name, domain] of all) {
      if (stopped.has(domain)) continue;
      try {
        domain.catchUp?.(store);
      } catch (error) {
        if (!timePasses) throw error;
        // Called again, it might do twice what it did before it failed.
        stopped.add(domain);
        console.error(`${name} has stopped:`, error);
      }
    }
  };
};

const createStore = ({ timePasses, begins, snapshot, isKept, uploads }: BackendOptions): Store => {
  // Whoever has left has no account: what comes for their orders goes back.
  const isHere = ({ customerId }: { customerId: string }) => !hasLeft(store, customerId);
  const awaits = () => all.flatMap(([, domain]) => domain.awaits?.(store) ?? []);
  const store: Store = {
    clock: createClock({ standsStill: !timePasses, begins }),
    settings: readSettings(),
    sealCost: isKept ? COST.kept : COST.passing,
    customers: new Map(),
    files: createFiles(uploads),
    awaited: () => awaits().filter(isHere),
    owned: () =>
      [...all.flatMap(([, domain]) => domain.owns?.(store) ?? []), ...awaits().flatMap(takenAnywhere)].map(
        (one) => (isHere(one) ? one : { ...one, isOver: true, receive: sentBackTo(store, one).receive }),
      ),
    hotlines: () => all.flatMap(([, domain]) => domain.hotlines?.(store) ?? []),
    holdingsOf: (customerId) =>
      all.reduce((sum, [, domain]) => sum + (domain.holds?.(store, customerId) ?? 0), 0),
    isSettled: (customerId) =>
      all.every(
        ([, domain]) => !domain.holds?.(store, customerId) && !domain.awaitsClaim?.(store, customerId),
      ),
    catchUp: () => {},
  };
  store.catchUp = catcherUp(store, timePasses);
  const seeded = snapshot ? readSnapshot(store, snapshot) : [];
  for (const [name, domain] of all) if (!seeded.includes(name)) domain.seed?.(store);
  return store;
};

/** A back end with a state of its own, without a port: pass its `fetch` to whoever calls it. */
export const createBackend = (options: BackendOptions = {}) => {
  const store = createStore(options);
  const control: AnyControls = Object.fromEntries(
    all.map(([name, domain]) => [name, domain.controls?.(store) ?? {}]),
  );
  const handle = createHandler({
    store,
    routes: [...routes, ...(options.controls ? backstage : [])],
    graphql: graphql.handlerOf,
    controls: options.controls ? control : undefined,
    staticFolder: options.staticFolder,
  });
  return {
    store,
    control: control as Controls,
    snapshot: () =>
      writeSnapshot(
        store,
        all.map(([name]) => name),
      ),
    fetch: (input: string | URL | Request, init?: RequestInit) => {
      store.catchUp();
      return handle(new Request(input, init));
    },
    close: () => {},
  };
};

export type Backend = ReturnType<typeof createBackend>;

interface ServerOptions extends BackendOptions {
  /** 0 takes a free one. */
  port?: number;
  /** Is given what the back end knows before anybody has an answer to rely on, and every second. */
  keep?: (snapshot: Buffer) => void;
}

/** Starts a back end that answers over the network. */
export const startBackend = async ({ port = 4000, keep, ...options }: ServerOptions = {}) => {
  const backend = createBackend({ ...options, isKept: !!keep });
  const goOn = () => {
    backend.store.catchUp();
    keep?.(backend.snapshot());
  };
  let keeping: Promise<void> | undefined;
  /** Answers that are ready together wait for one snapshot: a screen asks for many things at once. */
  const kept = () =>
    (keeping ??= setImmediate().then(() => {
      keeping = undefined;
      keep?.(backend.snapshot());
    }));
  const { server, ...address } = await listen(port, async (request) => {
    const response = await backend.fetch(request);
    if (keep && request.method !== 'GET') await kept();
    return response;
  });
  backend.store.settings.address ||= address.origin;
  // It serves the browser version itself when it has it.
  if (options.staticFolder) backend.store.settings.appAddresses.push(address.origin);
  const sockets = attachSocket(server, backend.store, graphql.schemaOf('stock'));
  // Whoever only listens hears of what becomes due, too.
  const everySecond = setInterval(goOn, 1000);
  const close = async () => {
    clearInterval(everySecond);
    for (const socket of sockets.clients) socket.terminate();
    server.closeAllConnections();
    await new Promise((resolve) => server.close(resolve));
  };
  return { ...backend, ...address, close };
};
