// A browser opens only a few connections to one server, and the app follows dozens of documents: they share one.
import { keyValue } from '@/platform/key-value';
import { backendOrigin } from '@/platform/settings';
import { followEvents, type ServerEvent } from '../server-events';

type Follower = { path: string; tell: (value: unknown) => void; known?: string };

const followers = new Set<Follower>();
let disconnect = () => {};
let isPlanned = false;

const tell = (follower: Follower, data: string) => {
  if (follower.known === data) return;
  follower.known = data;
  follower.tell(JSON.parse(data));
};

/** By path: what the device keeps, as the service's own library does. */
const kept = new Map<string, string>();
const keyOf = (path: string) => `followed:${path}`;

const keep = (path: string, data: string) => {
  if (kept.get(path) === data) return;
  kept.set(path, data);
  keyValue.setItem(keyOf(path), data).catch(() => undefined);
};

/** What was heard last, maybe days ago, stands until there is an answer. */
const tellKept = async (follower: Follower) => {
  const data = kept.get(follower.path) ?? (await keyValue.getItem(keyOf(follower.path)).catch(() => null));
  if (data && follower.known === undefined && followers.has(follower)) tell(follower, data);
};

/** For tests: another back end has told this phone nothing yet. */
export const forgetFollowed = () => {
  void keyValue.multiRemove([...kept.keys()].map(keyOf));
  kept.clear();
};

/** A new connection sends everything again; only what is new to a follower is told. */
const receive = ({ name, data }: ServerEvent) => {
  keep(name, data);
  for (const follower of followers) if (follower.path === name) tell(follower, data);
};

const connect = () => {
  isPlanned = false;
  disconnect();
  if (followers.size === 0) return;
  const paths = new Set([...followers].map(({ path }) => `path=${encodeURIComponent(path)}`));
  disconnect = followEvents(`${backendOrigin()}/cloud/follow?${[...paths].join('&')}`, receive);
};

/** Once for all that begin or end in one turn. */
const planConnection = () => {
  if (!isPlanned) setTimeout(connect, 0);
  isPlanned = true;
};

/** Hands over the value under a path now and at every change, first the one that is kept. Answers how to stop. */
export const followPath = <Value>(path: string, onChange: (value: Value) => void): (() => void) => {
  const follower: Follower = { path, tell: onChange as Follower['tell'] };
  followers.add(follower);
  void tellKept(follower);
  planConnection();
  return () => {
    followers.delete(follower);
    if (followers.size === 0) planConnection();
  };
};
