// A browser sends a request again when its connection breaks before the answer. A mutation that carries a request id
// is done once: whoever repeats it gets the first answer. The same id with another wish is refused.
import { getOperationAST, print, type ExecutionResult } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { refuse } from './errors.ts';
import { sha256 } from './secrets.ts';
import { definePassingState } from './store.ts';

interface Answered {
  /** What was asked for, as a hash: it may hold a PIN. */
  wish: string;
  answer: Promise<ExecutionResult>;
}

const answersOf = definePassingState(() => new Map<string, Answered>());

/** A code that the time decides is no part of the wish. */
const withoutCode = (name: string, value: unknown) => (name === 'totp' ? undefined : value);

export const answeredOnce: Plugin<Context> = {
  onExecute({ args, executeFn, setExecuteFn }) {
    const { store, request, customer } = args.contextValue;
    const id = request.headers.get('x-request-id');
    if (!id || getOperationAST(args.document, args.operationName)?.operation !== 'mutation') return;
    const answers = answersOf(store);
    const key = `${customer?.id} ${id}`;
    const wish = sha256(print(args.document) + JSON.stringify(args.variableValues, withoutCode));
    const known = answers.get(key);
    if (known && known.wish !== wish) refuse('duplicate_request_id');
    setExecuteFn((given) => {
      const answer = known?.answer ?? Promise.resolve(executeFn(given) as Promise<ExecutionResult>);
      answers.set(key, { wish, answer });
      // What was refused has done nothing: it may be tried again.
      void answer.then(({ errors }) => errors && answers.delete(key));
      return answer;
    });
  },
};
