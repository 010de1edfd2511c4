import type { GraphQLResolveInfo } from 'graphql';
import type { AwaitedTransfer } from '../bank/transfers.ts';
import type { Endpoint } from '../schema/read.ts';
import type { Context } from './context.ts';
import type { Store } from './store.ts';

export type Resolver = (parent: any, args: any, context: Context, info: GraphQLResolveInfo) => unknown;
export type Subscriber = { subscribe: Resolver; resolve?: Resolver };
export type Resolvers = Record<string, Record<string, Resolver | Subscriber>>;

export type Route = (request: Request, store: Store) => Response | Promise<Response>;

/** What one domain gives to the back end. */
export interface Domain {
  resolvers?: Partial<Record<Endpoint, Resolvers>>;
  /** By path prefix, for example `/cloud/`. */
  routes?: Record<string, Route>;
  /** Gives the seeded customers what they hold here. Domains are seeded in the order of `domains.ts`. */
  seed?: (store: Store) => void;
  /** Does what has become due: called before each request, after each move of the clock, and every second. */
  catchUp?: (store: Store) => void;
  /** The transfers that this domain waits for. */
  awaits?: (store: Store) => AwaitedTransfer[];
  /** What tests may do. Each takes one plain record, so that it can also be called over HTTP. */
  controls?: (store: Store) => Record<string, (input: any) => unknown>;
}

/** Gives a domain its exact type, so that `backend.control` knows its controls. */
export const defineDomain = <const D extends Domain>(domain: D) => domain;

/** Several resolvers may add fields to one type. */
export const mergeResolvers = (all: (Resolvers | undefined)[]): Resolvers => {
  const merged: Resolvers = {};
  for (const resolvers of all) {
    for (const [type, fields] of Object.entries(resolvers ?? {})) {
      merged[type] = { ...merged[type], ...fields };
    }
  }
  return merged;
};
