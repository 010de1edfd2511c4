// A browser opens only a few connections to one server, and the app follows dozens of documents: they share one.
import { backendOrigin } from '@/platform/settings';
import { followEvents, type ServerEvent } from '../server-events';

type Follower = { path: string; tell: (value: unknown) => void; known?: string };

const followers = new Set<Follower>();
let disconnect = () => {};
let isPlanned = false;

/** A new connection sends everything again; only what is new to a follower is told. */
const receive = ({ name, data }: ServerEvent) => {
  for (const follower of followers) {
    if (follower.path !== name || follower.known === data) continue;
    follower.known = data;
    follower.tell(JSON.parse(data));
  }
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

/** Hands over the value under a path now and at every change. Answers how to stop. */
export const followPath = <Value>(path: string, onChange: (value: Value) => void): (() => void) => {
  const follower: Follower = { path, tell: onChange as Follower['tell'] };
  followers.add(follower);
  planConnection();
  return () => {
    followers.delete(follower);
    if (followers.size === 0) planConnection();
  };
};
