import { ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { tap } from 'rxjs';
import { generateUUID, hash256 } from '../../config';
import { serverNow } from '../../utils/serverTime';
import { EndPointContext, REQUEST_SECRET } from '../constants';
import { WISH_LIFE } from '../told';

const SIGNED: readonly unknown[] = [
  EndPointContext.FRSStock,
  EndPointContext.StockWebSocket,
  EndPointContext.WSStock,
  EndPointContext.Stock,
];

/** A document that starts with a fragment counts as a mutation. */
const isMutation = ({ definitions: [first] }: DocumentNode) =>
  !(first && 'operation' in first) || first.operation === 'mutation';

export const generateRequestHeader = (id = generateUUID()) => ({
  'x-request-id': id,
  'x-request-signature': hash256(REQUEST_SECRET + id),
});

export type SentOnce = {
  endPoint: EndPointContext;
  /** Filled in when it is sent. `since`: when it was sent first, by the server's clock. */
  wish: { key?: string; since?: number };
};

/**
 * The context of a mutation that must not happen twice. It carries a request id. A wish that is sent
 * again while nobody knows what became of it keeps its id, and the server does it once.
 */
export const sentOnce = (): SentOnce => ({ endPoint: EndPointContext.APP, wish: {} });

interface Wish {
  id: string;
  since: number;
}

/** What was wished for and not answered yet, by operation and variables. */
const openWishes = new Map<string, Wish>();

const wishOf = (key: string) => {
  const known = openWishes.get(key);
  if (known && serverNow() - known.since < WISH_LIFE) return known;
  const wish = { id: generateUUID(), since: serverNow() };
  openWishes.set(key, wish);
  return wish;
};

/** It has turned out that the server has done it, or it does no harm twice: the next one is a new wish. */
export const endWish = ({ wish }: SentOnce) => void openWishes.delete(wish.key ?? '');

/**
 * The server has had this request already: the connection broke, the browser sent it again by itself, and nobody knows
 * what the first one was answered.
 */
const SENT_TWICE = 'duplicate_request_id';

export const isSentTwice = (errors?: readonly { message: string }[]) =>
  !!errors?.some(({ message }) => message === SENT_TWICE);

/** The code that proves a wish, and what names that code, are others when the wish is sent again. */
const CODES = ['totp', 'otp', 'transaction_id'];
const withoutCode = (name: string, value: unknown) => (CODES.includes(name) ? undefined : value);

const sendWish = (wish: SentOnce['wish'], ...[operation, forward]: Parameters<ApolloLink.RequestHandler>) => {
  const key = hash256(JSON.stringify([operation.operationName, operation.variables], withoutCode));
  const { id, since } = wishOf(key);
  Object.assign(wish, { key, since });
  operation.setContext(({ headers, endPoint }) => {
    const own = SIGNED.includes(endPoint) ? generateRequestHeader(id) : { 'x-request-id': id };
    return { headers: { ...headers, ...own } };
  });
  // An answer, a refusal too, ends the wish. A failed request leaves it open.
  return forward(operation).pipe(tap(({ errors }) => void (isSentTwice(errors) || openWishes.delete(key))));
};

export const requestIdLink = new ApolloLink((operation, forward) => {
  const { endPoint, wish } = operation.getContext();
  if (wish) return sendWish(wish, operation, forward);
  if (SIGNED.includes(endPoint) && isMutation(operation.query)) {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...generateRequestHeader() } }));
  }
  return forward(operation);
});
