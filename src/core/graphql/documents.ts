// One `graphql` function an endpoint. It types a document from that endpoint's schema and marks it with the
// endpoint, so a document that is sent to another one does not compile.
import { initGraphQLTada, type TadaDocumentNode } from 'gql.tada';
import type { introspection as App } from './generated/app';
import type { introspection as FRSStock } from './generated/frs-stock';
import type { introspection as NewsChat } from './generated/news-chat';
import type { introspection as Stock } from './generated/stock';
import type { introspection as WSStock } from './generated/ws-stock';

type Scalars = { JSON: unknown };
const app = initGraphQLTada<{ introspection: App; disableMasking: true; scalars: Scalars }>();
const ws = initGraphQLTada<{ introspection: WSStock; disableMasking: true; scalars: Scalars }>();
const frs = initGraphQLTada<{ introspection: FRSStock; disableMasking: true; scalars: Scalars }>();
const stock = initGraphQLTada<{ introspection: Stock; disableMasking: true; scalars: Scalars }>();
const newsChat = initGraphQLTada<{ introspection: NewsChat; disableMasking: true; scalars: Scalars }>();

type Fragments = readonly TadaDocumentNode<any, any, any>[];

/** A document of one endpoint: `APP`, `WSStock`, `FRSStock`, `Stock` (also the websocket's) or `NewsChat`. */
export type DocumentOf<Endpoint extends string, Result = any, Variables = any> = TadaDocumentNode<
  Result,
  Variables
> & { readonly __endpoint?: Endpoint };

const mark =
  <Endpoint extends string>() =>
  <Node>(node: Node) =>
    node as Node & { readonly __endpoint?: Endpoint };

export const appGraphql = <const In extends string, const F extends Fragments = []>(
  text: In,
  fragments?: F,
) => mark<'APP'>()(app(text, fragments));
export const wsGraphql = <const In extends string, const F extends Fragments = []>(text: In, fragments?: F) =>
  mark<'WSStock'>()(ws(text, fragments));
export const frsGraphql = <const In extends string, const F extends Fragments = []>(
  text: In,
  fragments?: F,
) => mark<'FRSStock'>()(frs(text, fragments));
export const stockGraphql = <const In extends string, const F extends Fragments = []>(
  text: In,
  fragments?: F,
) => mark<'Stock'>()(stock(text, fragments));
export const newsChatGraphql = <const In extends string, const F extends Fragments = []>(
  text: In,
  fragments?: F,
) => mark<'NewsChat'>()(newsChat(text, fragments));

export type { ResultOf, VariablesOf } from 'gql.tada';
