import { createSchema, createYoga, type Plugin } from 'graphql-yoga';
import type { GraphQLSchema } from 'graphql';
import { ENDPOINTS, readTypeDefs, type Endpoint } from '../schema/read.ts';
import type { Context } from './context.ts';
import type { Domain, Resolvers } from './domain.ts';

const mergeResolvers = (all: (Resolvers | undefined)[]): Resolvers => {
  const merged: Resolvers = {};
  for (const resolvers of all) {
    for (const [type, fields] of Object.entries(resolvers ?? {})) {
      merged[type] = { ...merged[type], ...fields };
    }
  }
  return merged;
};

export const createSchemas = (domains: Domain[]) =>
  Object.fromEntries(
    ENDPOINTS.map((endpoint) => [
      endpoint,
      createSchema({
        typeDefs: readTypeDefs(endpoint),
        resolvers: mergeResolvers([
          { Query: { ping: () => true }, Mutation: { ping: () => true } },
          ...domains.map((domain) => domain.resolvers?.[endpoint]),
        ]) as never,
      }),
    ]),
  ) as Record<Endpoint, GraphQLSchema>;

/** An error as the app reads it: `key` and `details` stand beside the message. */
export const writeError = ({ extensions, ...error }: { extensions?: Record<string, unknown> }) => {
  const { key, details, ...rest } = extensions ?? {};
  return { ...error, key, details, ...(Object.keys(rest).length > 0 && { extensions: rest }) };
};

const errorsAsTheAppReadsThem: Plugin = {
  onExecutionResult({ result }) {
    for (const one of [result].flat()) {
      if (!one || !('errors' in one) || !one.errors) continue;
      Object.assign(one, {
        stringify: (sent: { errors?: { toJSON(): object }[] }) =>
          JSON.stringify({ ...sent, errors: sent.errors?.map((error) => writeError(error.toJSON())) }),
      });
    }
  },
};

/** Answers the GraphQL requests of one endpoint. */
export const createGraphqlHandler = (endpoint: Endpoint, schema: GraphQLSchema) => {
  const yoga = createYoga<Context>({
    schema,
    graphqlEndpoint: `/graphql/${endpoint}`,
    batching: true,
    cors: false,
    graphiql: false,
    landingPage: false,
    requestId: false,
    logging: 'error',
    plugins: [errorsAsTheAppReadsThem],
  });
  return (request: Request, context: Context) => yoga.fetch(request, context);
};
