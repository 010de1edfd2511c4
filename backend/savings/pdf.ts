import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;
/** It has the Vietnamese letters, which the fonts of every PDF reader lack. */
const FONT = join(here, '../../src/assets/fonts/Muli-Regular.ttf');

export interface Paragraph {
  text: string;
  size?: number;
  /** Space above, in points. */
  above?: number;
}

/** A PDF document of plain paragraphs. */
export const writePdf = async (paragraphs: Paragraph[]): Promise<Buffer> => {
  // Heavy: the back end starts without it.
  const { default: PDFDocument } = await import('pdfkit');
  const document = new PDFDocument({ size: 'A4', margin: 56, font: FONT });
  for (const { text, size = 11, above = 8 } of paragraphs) {
    document.y += above;
    document.fontSize(size).text(text.normalize('NFC'), { lineGap: size / 4 });
  }
  document.end();
  return buffer(document);
};
