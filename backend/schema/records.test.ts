// A field that neither a resolver nor the record knows would be null for ever, whatever its name was meant to say.
import { isObjectType } from 'graphql';
import { createSchema } from 'graphql-yoga';
import { createBackend } from '..';
import { domains } from '../domains';
import { mergeResolvers, type Domain } from '../frame/domain';
import { readTypeDefs } from './read';

const schema = createSchema({ typeDefs: readTypeDefs('app') });
const all: Domain[] = Object.values(domains);
const resolvers = mergeResolvers(all.map((domain) => domain.resolvers?.app));
const customers = [...createBackend().store.customers.values()];

test.each([
  ['User', customers],
  ['Kyc', customers.flatMap(({ kyc }) => kyc ?? [])],
] as const)('every field of a %s is answered', (name, records) => {
  const type = schema.getType(name);
  const fields = isObjectType(type) ? Object.keys(type.getFields()) : [];
  const unanswered = fields.filter(
    (field) => !(field in (resolvers[name] ?? {})) && !records.every((record) => field in record),
  );
  expect(records.length).toBeGreaterThan(0);
  expect(unanswered).toEqual([]);
});
