// The stock endpoints take a mutation only with a request id of its own, signed with the shared secret. What was refused
// has done nothing, and may be sent again: an app whose answer got lost learns why.
import { getOperationAST, type ExecutionResult } from 'graphql';
import { isAsyncIterable, type Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { refuse } from './errors.ts';
import { sameText, sha256 } from './secrets.ts';
import { defineState } from './store.ts';

const UUID = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/;

const usedIdsOf = defineState('signatures', () => new Set<string>());

const checkSignature = ({ store, request }: Context) => {
  const id = request.headers.get('x-request-id') ?? '';
  const signature = request.headers.get('x-request-signature') ?? '';
  if (!UUID.test(id) || !sameText(signature, sha256(store.settings.requestSecret + id)))
    refuse('invalid_request_signature');
  const used = usedIdsOf(store);
  if (used.has(id)) refuse('duplicate_request_id');
  used.add(id);
  return () => used.delete(id);
};

/** Refusals are errors, or answers that say so. */
const isRefused = ({ data, errors }: ExecutionResult) =>
  !!errors || Object.values(data ?? {}).some((answer: any) => answer?.status === 'failed');

export const signedMutations: Plugin<Context> = {
  onExecute({ args }) {
    const operation = getOperationAST(args.document, args.operationName);
    if (operation?.operation !== 'mutation') return undefined;
    const giveBack = checkSignature(args.contextValue);
    return {
      onExecuteDone: ({ result }) => {
        if (!isAsyncIterable(result) && isRefused(result)) giveBack();
      },
    };
  },
};
