import { join } from 'node:path';
import { buffer } from 'node:stream/consumers';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;
/** They have the Vietnamese letters, which the fonts of every PDF reader lack. */
const FONTS = join(here, '../../src/assets/fonts');
const REGULAR = join(FONTS, 'Muli-Regular.ttf');
const BOLD = join(FONTS, 'Muli-Bold.ttf');

/** As wide as a phone that shows type in about its own size: these documents are read, and signed, in the hand. */
const PAGE: [number, number] = [300, 600];
const MARGIN = 20;
const TEXT = 11;

export interface Paragraph {
  text: string;
  /** Of a heading. */
  size?: number;
  /** Space above, in points. */
  above?: number;
}

/** Pages made for a phone. */
const writePdf = async (paragraphs: Paragraph[]): Promise<Buffer> => {
  // Heavy: the back end starts without it.
  const { default: PDFDocument } = await import('pdfkit');
  const document = new PDFDocument({ font: REGULAR, autoFirstPage: false });
  // Pages that follow take these options, too: with a font among them a heading there would lose its own.
  document.addPage({ size: PAGE, margin: MARGIN });
  for (const { text, size, above = 8 } of paragraphs) {
    document.y += above;
    document
      .font(size ? BOLD : REGULAR, size ?? TEXT)
      .text(text.normalize('NFC'), { lineGap: (size ?? TEXT) / 4 });
  }
  document.end();
  return buffer(document);
};

/** Whoever can't see the pages gets their text, with its headings marked. */
const TEXT_TYPE = 'text/markdown';

/** Answers a document of plain paragraphs: as a PDF, or as its text when the request asks for that. */
export const answerDocument = async (request: Request, paragraphs: Paragraph[]) => {
  const headers = { vary: 'accept' };
  if (request.headers.get('accept')?.startsWith(TEXT_TYPE)) {
    const text = paragraphs.map(({ text, size }) => (size ? `# ${text}` : text)).join('\n\n');
    return new Response(text, { headers: { ...headers, 'content-type': `${TEXT_TYPE}; charset=utf-8` } });
  }
  const pages = new Uint8Array(await writePdf(paragraphs));
  return new Response(pages, { headers: { ...headers, 'content-type': 'application/pdf' } });
};
