import type { AwaitedTransfer, OwnedTransfer } from '../bank/transfers.ts';
import type { Hotline } from '../phone/hotlines.ts';
import type { Endpoint } from '../schema/read.ts';
import type { Resolvers as AppResolvers } from '../schema/generated/app.d.ts';
import type { Resolvers as FrsStockResolvers } from '../schema/generated/frs-stock.d.ts';
import type { Resolvers as NewsChatResolvers } from '../schema/generated/news-chat.d.ts';
import type { Resolvers as StockResolvers } from '../schema/generated/stock.d.ts';
import type { Resolvers as WsStockResolvers } from '../schema/generated/ws-stock.d.ts';
import type { Store } from './store.ts';

interface ResolversOf {
  app: AppResolvers;
  'frs-stock': FrsStockResolvers;
  'news-chat': NewsChatResolvers;
  stock: StockResolvers;
  'ws-stock': WsStockResolvers;
}

/** What answers the fields of an endpoint's types, checked against its schema. */
export type Resolvers<E extends Endpoint = 'app'> = ResolversOf[E];

export type Route = (request: Request, store: Store) => Response | Promise<Response>;

/** What one domain gives to the back end. */
export interface Domain {
  resolvers?: Partial<ResolversOf>;
  /** By path prefix, for example `/cloud/`. */
  routes?: Record<string, Route>;
  /** The same for whoever develops or tests: open where the controls are. */
  backstage?: Record<string, Route>;
  /** Gives the seeded customers what they hold here. Domains are seeded in the order of `domains.ts`. */
  seed?: (store: Store) => void;
  /** Does what has become due: called before each request, after each move of the clock, and every second. */
  catchUp?: (store: Store) => void;
  /** The transfers that this domain waits for. */
  awaits?: (store: Store) => AwaitedTransfer[];
  /** Whose money it is that says what this domain has ever asked for, and isn't what it waits for. */
  owns?: (store: Store) => OwnedTransfer[];
  /** Whom customers can call: what they ask for on the phone is done, too. */
  hotlines?: (store: Store) => Hotline[];
  /** What a customer has here, in dong, with what is on its way out: whoever holds anything is not deleted. */
  holds?: (store: Store, customerId: string) => number;
  /** Whether something waits here that may still become the customer's: whoever is given it is not deleted. */
  awaitsClaim?: (store: Store, customerId: string) => boolean;
  /** What tests may do. Each takes one plain record, so that it can also be called over HTTP. */
  controls?: (store: Store) => Record<string, (input: any) => unknown>;
}

/** Gives a domain its exact type, so that `backend.control` knows its controls. */
export const defineDomain = <const D extends Domain>(domain: D) => domain;

/** Several resolvers may add fields to one type. */
export const mergeResolvers = <Of extends object>(all: (Of | undefined)[]): Of => {
  const merged: Record<string, object> = {};
  for (const resolvers of all) {
    for (const [type, fields] of Object.entries<object>({ ...resolvers })) {
      merged[type] = { ...merged[type], ...fields };
    }
  }
  return merged as Of;
};
