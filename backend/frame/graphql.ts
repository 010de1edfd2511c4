import type { ExecutionResult, GraphQLError, GraphQLFormattedError, GraphQLSchema } from 'graphql';
import { createSchema, createYoga, type Plugin } from 'graphql-yoga';
import { pathOf, readTypeDefs, type Endpoint } from '../schema/read.ts';
import { endWith } from '../identity/listening.ts';
import { answeredOnce } from './answeredOnce.ts';
import type { Context } from './context.ts';
import { mergeResolvers, type Domain } from './domain.ts';
import { modestQuestions, MOST_QUESTIONS } from './questions.ts';
import { signedMutations } from './signatures.ts';
import { shortTexts } from './texts.ts';

const SIGNED: Endpoint[] = ['ws-stock', 'frs-stock', 'stock'];

const pings = { Query: { ping: () => true }, Mutation: { ping: () => true } };

async function* pingOnce() {
  yield { ping: true };
}

const createEndpointSchema = (endpoint: Endpoint, domains: Domain[]) =>
  createSchema<Context>({
    typeDefs: readTypeDefs(endpoint),
    resolvers: mergeResolvers([
      pings,
      endpoint === 'stock' ? { Subscription: { ping: { subscribe: pingOnce } } } : undefined,
      ...domains.map((domain) => domain.resolvers?.[endpoint]),
    ]),
    resolverValidationOptions: { requireResolversToMatchSchema: 'error' },
  });

/** An error as the app reads it: `key` and `details` stand beside the message. */
export const writeError = (error: GraphQLError): GraphQLFormattedError => {
  const { extensions, ...written } = error.toJSON();
  const { key, details, ...rest } = extensions ?? {};
  return Object.assign(written, { key, details }, Object.keys(rest).length > 0 && { extensions: rest });
};

const errorsAsTheAppReadsThem: Plugin = {
  onExecutionResult({ result }) {
    for (const one of [result].flat()) {
      if (!one || !('errors' in one) || !one.errors) continue;
      Object.assign(one, {
        stringify: (sent: ExecutionResult) =>
          JSON.stringify({ ...sent, errors: sent.errors?.map(writeError) }),
      });
    }
  },
};

const endsWithItsSession: Plugin<Context> = {
  onSubscribe: ({ args }) => ({
    onSubscribeResult: ({ result }) => {
      if (!('return' in result)) return undefined;
      const { store, session } = args.contextValue;
      return { onEnd: endWith(store, session, () => void result.return?.()) };
    },
  }),
};

const createGraphqlHandler = (endpoint: Endpoint, schema: GraphQLSchema) => {
  const yoga = createYoga<Context>({
    schema,
    graphqlEndpoint: pathOf(endpoint),
    batching: { limit: MOST_QUESTIONS },
    cors: false,
    graphiql: false,
    landingPage: false,
    requestId: false,
    maxRequestBodySize: false,
    logging: 'error',
    plugins: [
      errorsAsTheAppReadsThem,
      modestQuestions,
      shortTexts,
      endsWithItsSession,
      SIGNED.includes(endpoint) ? signedMutations : answeredOnce,
    ],
  });
  return (request: Request, context: Context) => yoga.fetch(request, context);
};

/** The schemas and what answers them, made when first asked for. They hold no state: a request brings its store. */
export const createGraphql = (domains: Domain[]) => {
  const once = <Made>(make: (endpoint: Endpoint) => Made) => {
    const made = new Map<Endpoint, Made>();
    return (endpoint: Endpoint): Made => {
      const known = made.get(endpoint) ?? make(endpoint);
      made.set(endpoint, known);
      return known;
    };
  };
  const schemaOf = once((endpoint) => createEndpointSchema(endpoint, domains));
  const handlerOf = once((endpoint) => createGraphqlHandler(endpoint, schemaOf(endpoint)));
  return { schemaOf, handlerOf };
};
