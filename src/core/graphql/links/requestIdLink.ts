import { ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { generateUUID, hash256 } from '../../config';
import { EndPointContext, REQUEST_SECRET } from '../constants';

const SIGNED: readonly unknown[] = [
  EndPointContext.FRSStock,
  EndPointContext.StockWebSocket,
  EndPointContext.WSStock,
  EndPointContext.Stock,
];

/** A document that starts with a fragment counts as a mutation. */
const isMutation = ({ definitions: [first] }: DocumentNode) =>
  !(first && 'operation' in first) || first.operation === 'mutation';

export const generateRequestHeader = () => {
  const id = generateUUID();
  return { 'x-request-id': id, 'x-request-signature': hash256(REQUEST_SECRET + id) };
};

/**
 * The context of a mutation that moves money on the main API. A browser sends a request again when its connection
 * breaks: by its id the server knows it.
 */
export const sentOnce = () => ({ headers: { 'x-request-id': generateUUID() } });

export const requestIdLink = new ApolloLink((operation, forward) => {
  if (SIGNED.includes(operation.getContext().endPoint) && isMutation(operation.query)) {
    operation.setContext(({ headers }) => ({ headers: { ...headers, ...generateRequestHeader() } }));
  }
  return forward(operation);
});
