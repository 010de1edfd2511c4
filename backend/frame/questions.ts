// A short question can keep the server busy for minutes: the same thing under a thousand names, or lists of lists of lists.
// What the app asks has neither; `npm run types` tries all of it.
import {
  getNamedType,
  getNullableType,
  isListType,
  isObjectType,
  Kind,
  SchemaMetaFieldDef,
  TypeMetaFieldDef,
  type ExecutionArgs,
  type GraphQLNamedType,
  type GraphQLOutputType,
  type SelectionSetNode,
} from 'graphql';
import type { Plugin } from 'graphql-yoga';
import type { Context } from './context.ts';
import { refuse } from './errors.ts';

/** Fields under a name of the caller's own: without one, the same thing is answered once. */
export const MOST_NAMES = 20;
/** So often a type stands within itself: a group's accounts tell of their group. */
const DEEPEST = 2;
/** Lists within each other: every stock's categories, but not every stock of these. */
const MOST_LISTS = 2;
const MOST_SELECTED = 10_000;
/** Words and signs. Reading a question takes time, too. */
const MOST_TOKENS = 100_000;

const typeOf = (parent: GraphQLNamedType | undefined, name: string) => {
  const own = isObjectType(parent) ? parent.getFields()[name] : undefined;
  return (own ?? [SchemaMetaFieldDef, TypeMetaFieldDef].find((meta) => meta.name === name))?.type;
};

const isList = (type: GraphQLOutputType) => isListType(getNullableType(type));

/** So many questions come in one request. */
export const MOST_QUESTIONS = 5;

/** What the questions of one request ask for together. */
const asked = new WeakMap<Request, { names: number; selected: number }>();

export const checkQuestion = (
  { schema, document }: Pick<ExecutionArgs, 'schema' | 'document'>,
  request?: Request,
) => {
  const fragments = new Map(
    document.definitions.flatMap((one) =>
      one.kind === Kind.FRAGMENT_DEFINITION ? [[one.name.value, one] as const] : [],
    ),
  );
  const counted = (request && asked.get(request)) ?? { names: 0, selected: 0 };
  if (request) asked.set(request, counted);

  const walk = (
    set: SelectionSetNode | undefined,
    parent: GraphQLNamedType | undefined,
    within: GraphQLOutputType[],
  ) => {
    for (const one of set?.selections ?? []) {
      counted.selected += 1;
      if (one.kind === Kind.FIELD) {
        if (one.alias) counted.names += 1;
        const type = one.selectionSet && typeOf(parent, one.name.value);
        const path = type ? [...within, type] : within;
        const named = type && getNamedType(type);
        const isTooDeep =
          path.filter((outer) => getNamedType(outer) === named).length > DEEPEST ||
          path.filter(isList).length > MOST_LISTS;
        if (isTooDeep || counted.names > MOST_NAMES || counted.selected > MOST_SELECTED)
          refuse('request_too_large');
        walk(one.selectionSet, named, path);
      } else {
        const part = one.kind === Kind.FRAGMENT_SPREAD ? fragments.get(one.name.value) : one;
        const type = part?.typeCondition && schema.getType(part.typeCondition.name.value);
        walk(part?.selectionSet, type ?? parent, within);
      }
    }
  };
  for (const one of document.definitions)
    if (one.kind === Kind.OPERATION_DEFINITION)
      walk(one.selectionSet, schema.getRootType(one.operation) ?? undefined, []);
};

export const modestQuestions: Plugin<Context> = {
  onParse: ({ parseFn, setParseFn }) =>
    setParseFn((source, options) => parseFn(source, { ...options, maxTokens: MOST_TOKENS })),
  onExecute: ({ args }) => checkQuestion(args, args.contextValue.request),
  onSubscribe: ({ args }) => checkQuestion(args),
};
