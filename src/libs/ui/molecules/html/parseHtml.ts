import { decodeEntities } from './entities';

export interface HtmlElement {
  /** In lower case. */
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

const EMPTY = new Set([
  'area',
  'base',
  'br',
  'col',
  'embed',
  'hr',
  'img',
  'input',
  'link',
  'meta',
  'source',
  'wbr',
]);

/** By opening tag: the elements that it ends when nobody has closed them, up to the one that holds them. */
const ENDS: Readonly<Record<string, { ended: readonly string[]; holders: readonly string[] }>> = {
  li: { ended: ['li'], holders: ['ul', 'ol'] },
  tr: { ended: ['tr', 'td', 'th'], holders: ['table'] },
  td: { ended: ['td', 'th'], holders: ['tr'] },
  th: { ended: ['td', 'th'], holders: ['tr'] },
  p: { ended: ['p'], holders: ['div', 'li', 'td', 'th', 'blockquote', 'section', 'article'] },
};

const MARKUP =
  /<!--[\s\S]*?(?:-->|$)|<(script|style|title)\b[\s\S]*?(?:<\/\1\s*>|$)|<[!?][^>]*>|<\/([a-z][\w:-]*)[^>]*>|<([a-z][\w:-]*)((?:"[^"]*"|'[^']*'|[^>"'])*)>/gi;
const ATTRIBUTE = /([^\s=/"']+)(?:\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+)))?/g;

const readAttributes = (source: string) =>
  Object.fromEntries(
    [...source.matchAll(ATTRIBUTE)].map(([, name, double, single, bare]) => [
      name!.toLowerCase(),
      decodeEntities(double ?? single ?? bare ?? ''),
    ]),
  );

/** Closes the innermost element of that kind, and what is open inside it. */
const close = (open: HtmlElement[], tag: string) => {
  const depth = open.findLastIndex((element) => element.tag === tag);
  if (depth > 0) open.length = depth;
};

/** Closes what an opening tag ends without saying so. */
const closeImplied = (open: HtmlElement[], tag: string) => {
  const { ended = [], holders = [] } = ENDS[tag] ?? {};
  let end = open.length;
  for (let depth = end - 1; depth > 0 && !holders.includes(open[depth]!.tag); depth -= 1) {
    if (ended.includes(open[depth]!.tag)) end = depth;
  }
  open.length = end;
};

/** Reads HTML as forgivingly as a browser does with what editors write: tags left open, or closed without need. */
export const parseHtml = (html: string): HtmlElement => {
  const root: HtmlElement = { tag: 'body', attributes: {}, children: [] };
  const open = [root];
  const add = (node: HtmlNode) => open[open.length - 1]!.children.push(node);
  let read = 0;
  const addText = (end: number) => {
    if (end > read) add(decodeEntities(html.slice(read, end)));
  };

  for (const { 0: whole, 2: closing, 3: opening, 4: attributes = '', index } of html.matchAll(MARKUP)) {
    addText(index);
    read = index + whole.length;
    if (closing) close(open, closing.toLowerCase());
    if (!opening) continue;
    const element: HtmlElement = {
      tag: opening.toLowerCase(),
      attributes: readAttributes(attributes),
      children: [],
    };
    closeImplied(open, element.tag);
    add(element);
    if (!EMPTY.has(element.tag)) open.push(element);
  }
  addText(html.length);
  return root;
};
