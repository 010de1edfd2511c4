// Every field of every schema, written as a call: for tests that try them all.
import {
  getNamedType,
  getNullableType,
  isEnumType,
  isInputObjectType,
  isListType,
  isNonNullType,
  isObjectType,
  type GraphQLField,
  type GraphQLInputType,
  type GraphQLOutputType,
  type OperationTypeNode,
} from 'graphql';
import { domains } from './domains.ts';
import { createGraphql } from './frame/graphql.ts';
import { ENDPOINTS, type Endpoint } from './schema/read.ts';

export const PIN = '135790';
/** An id that nobody has. */
export const UNKNOWN = 'nobody-has-this';

const WORDS: [RegExp, string][] = [
  [/pin/i, PIN],
  [/platform/i, 'ios'],
  [/theme_?id/i, 'theme-banks'],
  [/receive_?method|settlementType|paymentMethod/i, 'flexible_savings'],
  [/date|_at$/i, '2027-03-10T11:00:00+07:00'],
];
/** Lists are asked for whole. */
const isAsked = ({ name, type }: { name: string; type: GraphQLInputType }) =>
  isNonNullType(type) || !/^(after|before|first|last|reverse|sort_keys|query|search|keywords)$/.test(name);
const write = (type: GraphQLInputType, name: string, id: string): string => {
  const plain = getNullableType(type);
  if (isListType(plain)) return `[${write(plain.ofType, name, id)}]`;
  if (isEnumType(plain)) return plain.getValues()[0]!.name;
  if (isInputObjectType(plain)) {
    const fields = Object.values(plain.getFields()).filter(isAsked);
    return `{ ${fields.map((field) => `${field.name}: ${write(field.type, field.name, id)}`).join(' ')} }`;
  }
  if (plain.toString() === 'Boolean') return 'true';
  if (['Int', 'Float'].includes(plain.toString())) return /amount/i.test(name) ? '1000000' : '6';
  return JSON.stringify(WORDS.find(([pattern]) => pattern.test(name))?.[1] ?? id);
};

/** Everything that an answer tells of itself. */
export const select = (type: GraphQLOutputType, depth = 0): string => {
  const named = getNamedType(type);
  if (!isObjectType(named)) return 'getTypes' in named ? '{ __typename }' : '';
  const fields = Object.values(named.getFields())
    .filter(({ args, type: inner }) => !args.length && (depth < 1 || !isObjectType(getNamedType(inner))))
    .map((field) => `${field.name} ${select(field.type, depth + 1)}`);
  return `{ __typename ${fields.join(' ')} }`;
};

const KINDS = ['query', 'mutation', 'subscription'] as const;
export interface Called {
  endpoint: Endpoint;
  kind: (typeof KINDS)[number];
  field: GraphQLField<unknown, unknown>;
}
export const { schemaOf } = createGraphql(Object.values(domains));
/** All there is to call. */
export const fields = ENDPOINTS.flatMap((endpoint) => {
  const schema = schemaOf(endpoint);
  return KINDS.flatMap((kind) =>
    Object.values(schema.getRootType(kind as OperationTypeNode)?.getFields() ?? {}).map((field): Called => ({
      endpoint,
      kind,
      field,
    })),
  );
});

/** The arguments that name a record. */
export const idNamesOf = (given: readonly { name: string; type: GraphQLInputType }[]): string[] =>
  given.flatMap(({ name, type }) => {
    const named = getNamedType(type);
    if (isInputObjectType(named)) return idNamesOf(Object.values(named.getFields()));
    return /(^|_)p?ids?$|P?Ids?$|Pids?$|_no$/.test(name) ? name : [];
  });

export const takesId = ({ field }: Called) =>
  field.args.some((arg) => isAsked(arg) && write(arg.type, arg.name, UNKNOWN).includes(UNKNOWN));

/** A call in which every text is the id, unless its name says what it is. */
export const writeCall = ({ field }: Called, id: string) => {
  const given = field.args.filter(isAsked).map((arg) => `${arg.name}: ${write(arg.type, arg.name, id)}`);
  return `${field.name}${given.length ? `(${given.join(' ')})` : ''}`;
};
