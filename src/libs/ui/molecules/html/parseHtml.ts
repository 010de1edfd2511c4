import { Parser } from 'htmlparser2';

export interface HtmlElement {
  /** In lower case. */
  tag: string;
  attributes: Readonly<Record<string, string>>;
  children: HtmlNode[];
}

export type HtmlNode = string | HtmlElement;

const NO_CONTENT = ['script', 'style', 'title'];

/** Reads HTML as forgivingly as a browser does with what editors write: tags left open, or closed without need. */
export const parseHtml = (html: string): HtmlElement => {
  const root: HtmlElement = { tag: 'body', attributes: {}, children: [] };
  const open = [root];
  const parser = new Parser({
    onopentag: (tag, attributes) => {
      const element: HtmlElement = { tag, attributes, children: [] };
      if (!NO_CONTENT.includes(tag)) open.at(-1)?.children.push(element);
      open.push(element);
    },
    ontext: (text) => {
      const { children } = open.at(-1) ?? root;
      const before = children.at(-1);
      // One text may come in pieces.
      if (typeof before === 'string') children[children.length - 1] = before + text;
      else children.push(text);
    },
    onclosetag: () => {
      open.pop();
    },
  });
  parser.end(html);
  return root;
};
