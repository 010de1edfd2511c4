/*
 * Sorts an element's children into blocks and runs of inline nodes, so that each run can be drawn
 * as one text. White space is collapsed per run after the grouping, and runs left empty by that,
 * such as the line breaks between two `li`, are dropped.
 */
import type { HtmlElement, HtmlNode } from './parseHtml';

const BLOCKS = new Set(
  'address article aside blockquote body center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5 h6 header hr iframe img li main nav ol p pre section table tbody td tfoot th thead tr ul'.split(
    ' ',
  ),
);

/**
 * An inline element with a block at any depth inside counts as a block too, as an `a` around an
 * `h3` does.
 */
const isBlock = (node: HtmlNode, isOwnBlock: (tag: string) => boolean): node is HtmlElement =>
  typeof node !== 'string' &&
  (BLOCKS.has(node.tag) || isOwnBlock(node.tag) || node.children.some((child) => isBlock(child, isOwnBlock)));

/** Runs of white space are one space, and none at the start of a line. */
const collapse = (nodes: readonly HtmlNode[], line = { isStart: true }): HtmlNode[] =>
  nodes.flatMap<HtmlNode>((node) => {
    if (typeof node !== 'string') {
      if (node.tag === 'br') line.isStart = true;
      return { ...node, children: collapse(node.children, line) };
    }
    const text = node.replace(/[ \t\r\n\f]+/g, ' ');
    const shown = line.isStart ? text.replace(/^ /, '') : text;
    // `line` is shared through all the nested elements of a run: in `a <b> b</b>` the first text
    // ends with a space, so the one inside the `b` is dropped.
    if (shown) line.isStart = shown.endsWith(' ');
    return shown ? shown : [];
  });

/** An element's content from top to bottom: blocks, and the lines of text between them. */
export const flowOf = (children: readonly HtmlNode[], isOwnBlock: (tag: string) => boolean) => {
  const parts: (HtmlElement | HtmlNode[])[] = [];
  for (const node of children) {
    const last = parts.at(-1);
    if (isBlock(node, isOwnBlock)) parts.push(node);
    else if (Array.isArray(last)) last.push(node);
    else parts.push([node]);
  }
  return parts
    .map((part) => (Array.isArray(part) ? collapse(part) : part))
    .filter((part) => !Array.isArray(part) || part.length > 0);
};
