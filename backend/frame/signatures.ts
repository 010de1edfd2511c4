// The stock endpoints take a mutation only with a request id that has done nothing yet, signed with the shared secret. An
// app whose answer got lost sends its id again: when that was a refusal, it hears it once more, or tries another code.
import { getOperationAST, print, type ExecutionResult } from 'graphql';
import { isAsyncIterable, type Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { defineDoneRequests } from './doneRequests.ts';
import { refuse } from './errors.ts';
import { sameText, sha256 } from './secrets.ts';
import { definePassingState } from './store.ts';

const UUID = /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/;

const used = defineDoneRequests('signatures');
const MOST_REFUSALS = 10_000;
/** By customer, id and wish. */
const refusalsOf = definePassingState(() => new Map<string, ExecutionResult>());

const checkedId = ({ store, request }: Context) => {
  const id = request.headers.get('x-request-id') ?? '';
  const signature = request.headers.get('x-request-signature') ?? '';
  if (!UUID.test(id) || !sameText(signature, sha256(store.settings.requestSecret + id)))
    refuse('invalid_request_signature');
  return id;
};

/** Refusals are errors in place of an answer, or answers that say so. */
const isRefusal = ({ data, errors }: ExecutionResult) => {
  const answers: any[] = Object.values(data ?? {});
  return answers.some((answer) => answer?.status === 'failed') || (!!errors && !answers.some(Boolean));
};

export const signedMutations: Plugin<Context> = {
  onExecute({ args, setExecuteFn }) {
    const operation = getOperationAST(args.document, args.operationName);
    if (operation?.operation !== 'mutation') return undefined;
    const { store, customer } = args.contextValue;
    const id = checkedId(args.contextValue);
    const refusals = refusalsOf(store);
    const wish = sha256(print(args.document) + JSON.stringify(args.variableValues));
    const key = `${customer?.id} ${id} ${wish}`;
    const refusal = refusals.get(key);
    if (refusal) return void setExecuteFn(() => refusal);
    if (used.has(store, id)) refuse('duplicate_request_id');
    used.add(store, id);
    return {
      onExecuteDone: ({ result }) => {
        if (isAsyncIterable(result) || !isRefusal(result)) return;
        if (refusals.size >= MOST_REFUSALS) refusals.clear();
        refusals.set(key, result);
        used.remove(store, id);
      },
    };
  },
};
