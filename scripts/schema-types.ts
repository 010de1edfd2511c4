// Writes the types that src/core/graphql checks documents against, from the schemas in backend/schema.
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { introspectionFromSchema } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { minifyIntrospection, outputIntrospectionFile } from '@gql.tada/internal';
import { ENDPOINTS, readTypeDefs } from '../backend/schema/read.ts';

const folder = join(import.meta.dirname, '../src/core/graphql/generated');
mkdirSync(folder, { recursive: true });
const read = (file: string) => {
  try {
    return readFileSync(file, 'utf8');
  } catch {
    return '';
  }
};

for (const endpoint of ENDPOINTS) {
  const schema = createSchema({ typeDefs: readTypeDefs(endpoint) });
  const text = outputIntrospectionFile(minifyIntrospection(introspectionFromSchema(schema)), {
    fileType: '.d.ts',
    shouldPreprocess: true,
  }).split('\nimport * as gqlTada')[0];
  const file = join(folder, `${endpoint}.d.ts`);
  if (read(file) !== text) writeFileSync(file, text);
}
