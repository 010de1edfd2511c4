// Faults that a test switches on: what a network or a server does on a bad day.
import { defineState, type Store } from './store.ts';

export interface Fault {
  /**
   * - `slow`: answers after `delay` milliseconds, or when the promise of `until` is kept
   * - `failing`: HTTP status 500
   * - `refusing`: a GraphQL error with `message` (and `key`, `details`)
   * - `nonsense`: status 200 with a body that is no JSON
   * - `unreachable`: the connection fails before anything is done
   * - `lost`: the server does what was asked, and the connection fails before the answer
   * - `broken`: the server does what was asked, and something inside it fails before the answer
   */
  kind: 'slow' | 'failing' | 'refusing' | 'nonsense' | 'unreachable' | 'lost' | 'broken';
  /** Start of the path, for example `/graphql/stock`. Without one every request is meant. */
  path?: string;
  /** Only GraphQL requests that ask for this field, for example `validate_pin_code`. */
  operation?: string;
  /** How often it strikes; without a number until faults are cleared. */
  times?: number;
  delay?: number;
  until?: () => Promise<unknown>;
  message?: string;
  key?: string;
  details?: Record<string, unknown>;
}

/** The caller gets no answer at all. */
export class ConnectionLost extends TypeError {
  constructor() {
    super('Network request failed');
  }
}

/** As servers answer when they don't know themselves what has happened. */
const BREAKDOWN = { message: 'Unexpected error.', extensions: { code: 'INTERNAL_SERVER_ERROR' } };

export const faultsOf = defineState('faults', (): { active: Fault[] } => ({ active: [] }));

const strike = (store: Store, fault: Fault) => {
  if (fault.times === undefined) return;
  fault.times -= 1;
  const faults = faultsOf(store);
  if (fault.times <= 0) faults.active = faults.active.filter((other) => other !== fault);
};

/** The fault that meets the request. Others may come at the same moment: each meets what the ones before have left. */
const meetFault = async (store: Store, request: Request) => {
  const { pathname } = new URL(request.url);
  const isAsked = faultsOf(store).active.some(({ operation }) => operation);
  const body = isAsked ? await request.clone().text() : '';
  const fault = faultsOf(store).active.find(
    ({ path = '', operation }) =>
      pathname.startsWith(path) && (!operation || new RegExp(`\\b${operation}\\b`).test(body)),
  );
  if (fault) strike(store, fault);
  return fault;
};

/** Lets the request through to `answer`, unless a fault is switched on for it. */
export const answerWithFaults = async (
  store: Store,
  request: Request,
  answer: (request: Request) => Response | Promise<Response>,
) => {
  const fault = faultsOf(store).active.length > 0 ? await meetFault(store, request) : undefined;
  if (!fault) return answer(request);
  const { kind, delay = 1000, until, message = 'common.error', key = message, details } = fault;
  if (kind === 'unreachable') throw new ConnectionLost();
  if (kind === 'failing') return new Response('Internal server error', { status: 500 });
  if (kind === 'nonsense') return new Response('<html><body>Bad gateway</body></html>');
  if (kind === 'refusing') return Response.json({ errors: [{ message, key, details }], data: null });
  if (kind === 'slow') await (until?.() ?? new Promise((resolve) => setTimeout(resolve, delay)));
  const response = await answer(request);
  if (kind === 'lost') throw new ConnectionLost();
  if (kind === 'broken') return Response.json({ errors: [BREAKDOWN], data: null });
  return response;
};
