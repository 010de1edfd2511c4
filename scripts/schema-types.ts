// Writes the types of the schemas in backend/schema: those that the app's documents are checked against, and those of
// the resolvers that answer them.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { plugin as writeTypes } from '@graphql-codegen/typescript';
import { plugin as writeResolverTypes } from '@graphql-codegen/typescript-resolvers';
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import { introspectionFromSchema, type GraphQLSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { ENDPOINTS, readTypeDefs } from '../backend/schema/read.ts';
import { RECORDS } from '../backend/schema/records.ts';

const ROOT = join(import.meta.dirname, '..');

/** A file that stays as it is keeps its time: watchers and compilers have nothing to do then. */
const write = (path: string, text: string) => {
  const file = join(ROOT, path);
  mkdirSync(dirname(file), { recursive: true });
  try {
    if (readFileSync(file, 'utf8') === text) return;
  } catch {
    // It is new.
  }
  writeFileSync(file, text);
};

const documentTypes = (schema: GraphQLSchema) =>
  outputIntrospectionFile(minifyIntrospection(introspectionFromSchema(schema)), {
    fileType: '.d.ts',
    shouldPreprocess: true,
  }).split('\nimport * as gqlTada')[0]!;

const resolverTypes = async (schema: GraphQLSchema, records: Record<string, string> = {}) => {
  const config = {
    useTypeImports: true,
    enumsAsTypes: true,
    contextType: '../../frame/context.ts#Context',
    maybeValue: 'T | null | undefined',
    mappers: Object.fromEntries(Object.entries(records).map(([type, place]) => [type, `../../${place}`])),
    // An answer states every field of its type: a forgotten or misspelt one does not compile.
    avoidOptionals: { field: true },
  };
  const parts = [
    await writeTypes(schema, [], config, { outputFile: '' }),
    await writeResolverTypes(schema, [], config, { outputFile: '' }),
  ];
  const sides = parts.map((part) => (typeof part === 'string' ? { prepend: [], content: part } : part));
  return [
    ...new Set(sides.flatMap(({ prepend = [] }) => prepend)),
    ...sides.map(({ content }) => content),
  ].join('\n');
};

for (const endpoint of ENDPOINTS) {
  const schema = createSchema({ typeDefs: readTypeDefs(endpoint) });
  write(`src/core/graphql/generated/${endpoint}.d.ts`, documentTypes(schema));
  write(`backend/schema/generated/${endpoint}.d.ts`, await resolverTypes(schema, RECORDS[endpoint]));
}
