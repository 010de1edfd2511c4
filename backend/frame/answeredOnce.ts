// A browser sends a request again when its connection breaks before the answer. A mutation that carries a request id
// is done once: whoever repeats it gets the first answer.
import { getOperationAST, type ExecutionResult } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { definePassingState } from './store.ts';

const answersOf = definePassingState(() => new Map<string, Promise<ExecutionResult>>());

export const answeredOnce: Plugin<Context> = {
  onExecute({ args, executeFn, setExecuteFn }) {
    const { store, request, customer } = args.contextValue;
    const id = request.headers.get('x-request-id');
    if (!id || getOperationAST(args.document, args.operationName)?.operation !== 'mutation') return;
    const answers = answersOf(store);
    const key = `${customer?.id} ${id}`;
    setExecuteFn((given) => {
      const answer = answers.get(key) ?? Promise.resolve(executeFn(given) as Promise<ExecutionResult>);
      answers.set(key, answer);
      // What was refused has done nothing: it may be tried again.
      void answer.then(({ errors }) => errors && answers.delete(key));
      return answer;
    });
  },
};
