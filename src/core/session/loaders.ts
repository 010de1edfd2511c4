import { keepRoom } from '../graphql';
import type { User } from '../state';
import type { Portfolio } from '../state/slices/portfolio';

/** What the routine after a sign-in itself reads of a load. */
interface Results {
  portfolio: Portfolio;
}
type ResultOf<Name extends string> = Name extends keyof Results ? Results[Name] | undefined : unknown;

type Loader = (user: User) => unknown;

const loaders = new Map<string, Loader>();

/** Starts the load after every sign-in. One that fails stops no other. A second one of the same name replaces it. */
export const onSignedIn = <Name extends string>(
  name: Name,
  load: (user: User) => Promise<ResultOf<Name>> | ResultOf<Name>,
) => {
  loaders.set(name, load);
};

/** Runs something that may fail at once or later; nothing comes of it then. */
export const attempt = async <Result>(work: () => Promise<Result> | Result): Promise<Result | undefined> => {
  try {
    return await work();
  } catch {
    return undefined;
  }
};

/** In ms: so long what a sign-in has read is as good as new. */
const FRESH = 30_000;
let startedAt = -FRESH;

/**
 * Whether a sign-in has just read all of this. Only whoever asks first is told so: what comes later may follow on a change.
 */
export const takeFreshLoads = () => {
  const isFresh = Date.now() - startedAt < FRESH;
  startedAt = -FRESH;
  return isFresh;
};

let bringLoads: () => unknown = () => undefined;

/** `bring` has the loads' own code register them: it comes with the first sign-in. */
export const loadsComeBy = (bring: () => Promise<unknown>) => {
  bringLoads = bring;
};

/** Starts all loads; gives what the named one will answer. */
export const startLoads = (user: User) => {
  startedAt = Date.now();
  keepRoom(true);
  const started = attempt(bringLoads).then(
    () => new Map([...loaders].map(([name, load]) => [name, attempt(() => load(user))])),
  );
  return async <Name extends keyof Results>(name: Name) =>
    (await (await started).get(name)) as Results[Name] | undefined;
};
