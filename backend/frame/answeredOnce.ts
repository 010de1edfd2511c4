// A browser sends a request again when its connection breaks before the answer. A mutation that carries a request id
// is done once: whoever repeats it gets the first answer. The same id with another wish is refused, and so is one whose
// answer went with an earlier process.
import { getOperationAST, print, type ExecutionResult } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { refuse } from './errors.ts';
import { sha256 } from './secrets.ts';
import { definePassingState, defineState } from './store.ts';

interface Answered {
  /** What was asked for, as a hash: it may hold a PIN. */
  wish: string;
  answer: Promise<ExecutionResult>;
}

const answersOf = definePassingState(() => new Map<string, Answered>());

/** What was done, by customer and id. */
const doneIn = defineState('answeredOnce', () => new Set<string>());

/** A code proves a wish, and is no part of it: who never heard the answer may send the next one. */
const withoutCode = (name: string, value: unknown) => (['otp', 'totp'].includes(name) ? undefined : value);

export const answeredOnce: Plugin<Context> = {
  onExecute({ args, executeFn, setExecuteFn }) {
    const { store, request, customer } = args.contextValue;
    const id = request.headers.get('x-request-id');
    if (!id || getOperationAST(args.document, args.operationName)?.operation !== 'mutation') return;
    const [answers, done] = [answersOf(store), doneIn(store)];
    const key = `${customer?.id} ${id}`;
    const wish = sha256(print(args.document) + JSON.stringify(args.variableValues, withoutCode));
    const known = answers.get(key);
    if (known ? known.wish !== wish : done.has(key)) refuse('duplicate_request_id');
    setExecuteFn((given) => {
      const answer = known?.answer ?? Promise.resolve(executeFn(given) as Promise<ExecutionResult>);
      answers.set(key, { wish, answer });
      // What was refused has done nothing: it may be tried again.
      void answer.then(({ errors }) => void (errors ? answers.delete(key) : done.add(key)));
      return answer;
    });
  },
};
