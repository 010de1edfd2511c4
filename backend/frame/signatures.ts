// The stock endpoints take a mutation only with a request id that was never used, signed with the shared secret.
import { getOperationAST } from 'graphql';
import type { Plugin } from 'graphql-yoga';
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
};

export const signedMutations: Plugin<Context> = {
  onExecute({ args }) {
    const operation = getOperationAST(args.document, args.operationName);
    if (operation?.operation === 'mutation') checkSignature(args.contextValue);
  },
};
