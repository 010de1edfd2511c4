import type { Customer } from './customer.ts';
import { refuse } from './errors.ts';
import type { Store } from './store.ts';

/** One sign-in of a customer on one device. */
export interface Session {
  id: string;
  customerId: string;
  deviceId: string | null;
}

/** What a resolver knows of the request. */
export interface Context {
  store: Store;
  request: Request;
  session: Session | null;
  /** Who is calling, when signed in. */
  customer: Customer | null;
  language: 'vi' | 'en';
  /** How the caller reaches the server, for the links in an answer: `http://localhost:4000`. */
  origin: string;
}

/** The language of the app that asks. */
export const languageIn = (request: Request) =>
  request.headers.get('accept-language')?.startsWith('en') ? 'en' : 'vi';

export const createContext = (
  store: Store,
  request: Request,
  caller: Pick<Context, 'session' | 'customer'>,
): Context => ({
  store,
  request,
  language: languageIn(request),
  origin: new URL(request.url).origin,
  ...caller,
});

/** The calling customer; refuses whoever is not signed in. */
export const callerOf = ({ customer }: Context): Customer => customer ?? refuse('unauthorized');
