import { ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { from, mergeMap, tap } from 'rxjs';
import { generateUUID, hash256 } from '../../config';
import { EndPointContext } from '../constants';
import { REQUEST_SECRET } from '../keys';
import { customerId } from '../newestToken';
import { beginWish, closeWish, type SentWish } from '../wishes';

const SIGNED: readonly unknown[] = [
  EndPointContext.FRSStock,
  EndPointContext.StockWebSocket,
  EndPointContext.WSStock,
  EndPointContext.Stock,
];

/** A document that starts with a fragment counts as a mutation. */
const isMutation = ({ definitions: [first] }: DocumentNode) =>
  !(first && 'operation' in first) || first.operation === 'mutation';

const generateRequestHeader = (id = generateUUID()) => ({
  'x-request-id': id,
  'x-request-signature': hash256(REQUEST_SECRET + id),
});

export type SentOnce = { endPoint: EndPointContext; wish: SentWish };

/**
 * The context of a mutation that must not happen twice. It carries a request id. A wish that is sent
 * again while nobody knows what became of it keeps its id, and the server does it once.
 */
export const sentOnce = (wish: SentWish = {}): SentOnce => ({ endPoint: EndPointContext.APP, wish });

/** It has turned out that the server has done it, or it does no harm twice: the next one is a new wish. */
export const endWish = ({ wish }: SentOnce) => closeWish(wish);

/**
 * The server has had this request already: the connection broke, the browser sent it again by itself, and nobody knows
 * what the first one was answered.
 */
const SENT_TWICE = 'duplicate_request_id';

export const isSentTwice = (errors?: readonly { message: string }[]) =>
  !!errors?.some(({ message }) => message === SENT_TWICE);

const CODES = /^(pin_?code|t?otp)$/i;

/** What counts of a wish. A code that is hashed with what is kept could soon be tried out: it has to stand beside. */
const whatCounts =
  ({ beside, lookUp }: SentWish) =>
  (name: string, value: unknown) => {
    if (beside?.includes(name)) return undefined;
    if (lookUp && CODES.test(name)) throw new Error(`"${name}" must stand beside the wish`);
    return value;
  };

const sendWish = (sent: SentWish, ...[operation, forward]: Parameters<ApolloLink.RequestHandler>) => {
  const { operationName, variables } = operation;
  const keyOf = (about: SentWish['about']) =>
    hash256(JSON.stringify([customerId(), operationName, variables, about], whatCounts(sent)));
  const { about, alias } = sent;
  return from(beginWish(sent, keyOf(about), alias ? keyOf(alias) : undefined)).pipe(
    mergeMap((id) => {
      operation.setContext(({ headers, endPoint }) => {
        const own = SIGNED.includes(endPoint) ? generateRequestHeader(id) : { 'x-request-id': id };
        return { headers: { ...headers, ...own } };
      });
      return forward(operation);
    }),
    // An answer, a refusal too, ends the wish. A failed request leaves it open. Whoever can look it up also knows whether
    // the answer tells what became of it.
    tap(({ errors }) => {
      sent.isSentTwice = isSentTwice(errors);
      if (!sent.isSentTwice && !sent.lookUp) closeWish(sent);
    }),
  );
};

export const requestIdLink = new ApolloLink((operation, forward) => {
  const { endPoint, wish } = operation.getContext();
  if (wish) return sendWish(wish, operation, forward);
  if (SIGNED.includes(endPoint) && isMutation(operation.query)) {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...generateRequestHeader() } }));
  }
  return forward(operation);
});
