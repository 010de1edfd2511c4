// Configuration documents, collections, realtime nodes and remote configuration: read once, or followed live.
import { defineDomain } from '../frame/domain.ts';
import { defineState, type Store } from '../frame/store.ts';
import { content } from './content/index.ts';

type Value = unknown;
type Follower = (value: Value) => void;

const valuesOf = defineState(() => ({
  /** By path: `documents/configs/zlp`, `collections/mavelo_products`, `realtime/lang/vi`, `remote-config`. */
  values: new Map<string, Value>(Object.entries(structuredClone(content))),
  followers: new Map<string, Set<Follower>>(),
}));

const read = (store: Store, path: string) => valuesOf(store).values.get(path) ?? null;

const replace = (store: Store, path: string, value: Value) => {
  const { values, followers } = valuesOf(store);
  values.set(path, value);
  for (const follow of followers.get(path) ?? []) follow(value);
};

/** Addresses in a document begin with `{origin}`: only the request tells how the phone reaches the server. */
const write = (value: Value, request: Request) =>
  JSON.stringify(value).replaceAll('{origin}', new URL(request.url).origin);

const answer = (value: Value, request: Request) =>
  new Response(write(value, request), { headers: { 'content-type': 'application/json; charset=utf-8' } });

/** Sends the value as it stands, then every new one. */
const follow = (request: Request, store: Store) => {
  const path = new URL(request.url).searchParams.get('path') ?? '';
  const { followers } = valuesOf(store);
  const ofPath = followers.get(path) ?? new Set();
  followers.set(path, ofPath);
  let send: Follower = () => {};
  const stop = () => void ofPath.delete(send);
  const body = new ReadableStream<Uint8Array>({
    start(controller) {
      const encoder = new TextEncoder();
      send = (value) => controller.enqueue(encoder.encode(`data: ${write(value, request)}\n\n`));
      ofPath.add(send);
      send(read(store, path));
      request.signal.addEventListener('abort', stop);
    },
    cancel: stop,
  });
  return new Response(body, {
    headers: { 'content-type': 'text/event-stream', 'cache-control': 'no-store' },
  });
};

const readAt = (prefix: string, kind: string) => (request: Request, store: Store) => {
  const path = decodeURIComponent(new URL(request.url).pathname.slice(prefix.length));
  const value = read(store, kind + path);
  if (value === null && kind === 'documents/') return new Response('null', { status: 404 });
  return answer(value ?? (kind === 'collections/' ? [] : null), request);
};

export const documents = defineDomain({
  routes: {
    '/cloud/documents/': readAt('/cloud/documents/', 'documents/'),
    '/cloud/collections/': readAt('/cloud/collections/', 'collections/'),
    '/cloud/follow': follow,
    '/realtime/': readAt('/realtime/', 'realtime/'),
    '/remote-config': (request, store) => answer(read(store, 'remote-config') ?? {}, request),
  },
  controls: (store: Store) => ({
    read: ({ path }: { path: string }) => read(store, path),
    /** Changes fields of a record; the others stay. */
    change: ({ path, fields }: { path: string; fields: Record<string, unknown> }) =>
      replace(store, path, { ...(read(store, path) as object | null), ...fields }),
    /** Puts a whole new value in the place of the old one; null takes it away. */
    replace: ({ path, value }: { path: string; value: Value }) => replace(store, path, value),
  }),
});
