import { ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { from, mergeMap, tap } from 'rxjs';
import { generateUUID, hash256 } from '../../config';
import { EndPointContext, REQUEST_SECRET } from '../constants';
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

export const generateRequestHeader = (id = generateUUID()) => ({
  'x-request-id': id,
  'x-request-signature': hash256(REQUEST_SECRET + id),
});

export type SentOnce = { endPoint: EndPointContext; wish: SentWish };

/**
 * The context of a mutation that must not happen twice. It carries a request id. A wish that is sent
 * again while nobody knows what became of it keeps its id, and the server does it once.
 */
export const sentOnce = (): SentOnce => ({ endPoint: EndPointContext.APP, wish: {} });

/** It has turned out that the server has done it, or it does no harm twice: the next one is a new wish. */
export const endWish = ({ wish }: SentOnce) => closeWish(wish.key);

/**
 * The server has had this request already: the connection broke, the browser sent it again by itself, and nobody knows
 * what the first one was answered.
 */
const SENT_TWICE = 'duplicate_request_id';

export const isSentTwice = (errors?: readonly { message: string }[]) =>
  !!errors?.some(({ message }) => message === SENT_TWICE);

/** Codes that prove a wish, why it is wished for, and what time or an earlier try may have changed, are no part of it. */
const CIRCUMSTANCES = [
  'totp',
  'otp',
  'transaction_id',
  'buying_power',
  'reason',
  'withdrawalReason',
  'interestRate',
  'totalAmount',
];
const withoutThem = (name: string, value: unknown) => (CIRCUMSTANCES.includes(name) ? undefined : value);

const sendWish = (sent: SentWish, ...[operation, forward]: Parameters<ApolloLink.RequestHandler>) => {
  const { operationName, variables } = operation;
  const key = hash256(JSON.stringify([customerId(), operationName, variables, sent.about], withoutThem));
  return from(beginWish(sent, key, generateUUID)).pipe(
    mergeMap((id) => {
      operation.setContext(({ headers, endPoint }) => {
        const own = SIGNED.includes(endPoint) ? generateRequestHeader(id) : { 'x-request-id': id };
        return { headers: { ...headers, ...own } };
      });
      return forward(operation);
    }),
    // An answer, a refusal too, ends the wish. A failed request leaves it open.
    tap(({ errors }) => void (isSentTwice(errors) || closeWish(key))),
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
