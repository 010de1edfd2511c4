// Nobody writes a longer text than these, whichever field it comes in: most of what customers write is kept, and others
// read it. A text that is too long is refused whole, so that none appears that its writer hasn't written.
import { visit, type DocumentNode } from 'graphql';
import type { Plugin } from 'graphql-yoga';
import { refuse } from './errors.ts';

export const LONGEST = { text: 5_000, title: 255, name: 200, groupName: 30, giftMessage: 1_000 };

export const isTooLong = (text: string, kind: keyof typeof LONGEST = 'text') => text.length > LONGEST[kind];

export const checkText = (text: string, kind?: keyof typeof LONGEST) =>
  isTooLong(text, kind) ? refuse('text_too_long') : text;

const checkAll = (value: unknown): void => {
  if (typeof value === 'string') checkText(value);
  else if (typeof value === 'object' && value) Object.values(value).forEach(checkAll);
};
const checkDocument = (document: DocumentNode) =>
  visit(document, { StringValue: ({ value }) => void checkText(value) });

export const shortTexts: Plugin = {
  onExecute({ args }) {
    checkAll(args.variableValues);
    checkDocument(args.document);
  },
};

/** For a search: upper and lower case and the marks of Vietnamese letters make no difference. */
export const plain = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll(/[đĐ]/g, 'd').toLowerCase().trim();
