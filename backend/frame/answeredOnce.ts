// A browser sends a request again when its connection breaks before the answer. A mutation that carries a request id
// is done once: whoever repeats it gets the first answer. The same id with another wish is refused, and so is one whose
// answer went with an earlier process.
import { getOperationAST, print, type ExecutionResult } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { defineDoneRequests } from './doneRequests.ts';
import { refuse } from './errors.ts';
import { sha256 } from './secrets.ts';
import { definePassingState } from './store.ts';

/** So long an answer stays at hand. */
const ANSWER_LIFE = 60 * 60_000;

interface Answered {
  at: number;
  /** What was asked for, as a hash: it may hold a PIN. */
  wish: string;
  answer: Promise<ExecutionResult>;
}

const answersOf = definePassingState(() => new Map<string, Answered>());

/** By customer and id, as a hash: callers may write long ones. */
const done = defineDoneRequests('answeredOnce');

/** A code proves a wish, and is no part of it: whoever never heard the answer may send the next one. */
const withoutCode = (name: string, value: unknown) => (['otp', 'totp'].includes(name) ? undefined : value);

export const answeredOnce: Plugin<Context> = {
  onExecute({ args, executeFn, setExecuteFn }) {
    const { store, request, customer } = args.contextValue;
    const id = request.headers.get('x-request-id');
    if (!id || getOperationAST(args.document, args.operationName)?.operation !== 'mutation') return;
    const answers = answersOf(store);
    const key = sha256(`${customer?.id} ${id}`);
    const wish = sha256(print(args.document) + JSON.stringify(args.variableValues, withoutCode));
    const known = answers.get(key);
    if (known ? known.wish !== wish : done.has(store, key)) refuse('duplicate_request_id');
    setExecuteFn((given) => {
      const answer = known?.answer ?? Promise.resolve(executeFn(given) as Promise<ExecutionResult>);
      const now = store.clock.now();
      for (const [old, { at }] of answers) if (at <= now - ANSWER_LIFE) answers.delete(old);
      answers.set(key, { at: now, wish, answer });
      // What was refused has done nothing: it may be tried again. Whoever isn't signed in moves no money.
      void answer.then(({ errors }) => {
        if (errors) answers.delete(key);
        else if (customer) done.add(store, key);
      });
      return answer;
    });
  },
};
