import type { ReactNode } from 'react';

/** The letter alone: "3 đến 5" is no amount. */
const AMOUNT = /(\d) đ(?![a-z\u00c0-\u1ef9])/g;

const isWritten = (part: unknown) => typeof part === 'string' || typeof part === 'number';

/** No line breaks between an amount and its "đ". */
export const amountsInOnePiece = (content: ReactNode): ReactNode => {
  const text = Array.isArray(content) && content.every(isWritten) ? content.join('') : content;
  return typeof text === 'string' ? text.replace(AMOUNT, '$1\u00a0đ') : text;
};
