// Writes a PDF document of plain paragraphs with a TrueType font in it, so that Vietnamese reads as written.
import { deflateSync } from 'node:zlib';

const PAGE = { width: 595, height: 842, margin: 56 };

/** What a PDF needs to know of a TrueType font: glyphs by character, and their widths in thousandths. */
const readFont = (font: Buffer) => {
  const tables = new Map<string, number>();
  for (let index = 0; index < font.readUInt16BE(4); index += 1) {
    const at = 12 + index * 16;
    tables.set(font.toString('latin1', at, at + 4), font.readUInt32BE(at + 8));
  }
  const table = (name: string) => tables.get(name) ?? 0;
  const perEm = font.readUInt16BE(table('head') + 18);
  const metrics = font.readUInt16BE(table('hhea') + 34);
  const width = (glyph: number) =>
    Math.round((font.readUInt16BE(table('hmtx') + Math.min(glyph, metrics - 1) * 4) * 1000) / perEm);

  const glyphs = new Map<number, number>();
  const cmap = table('cmap');
  for (let index = 0; index < font.readUInt16BE(cmap + 2); index += 1) {
    const map = cmap + font.readUInt32BE(cmap + 4 + index * 8 + 4);
    if (font.readUInt16BE(map) !== 4) continue;
    const doubled = font.readUInt16BE(map + 6);
    for (let segment = 0; segment < doubled; segment += 2) {
      const end = font.readUInt16BE(map + 14 + segment);
      const start = font.readUInt16BE(map + 16 + doubled + segment);
      const delta = font.readUInt16BE(map + 16 + doubled * 2 + segment);
      const offsetAt = map + 16 + doubled * 3 + segment;
      const offset = font.readUInt16BE(offsetAt);
      for (let code = start; code <= end && code !== 0xffff; code += 1) {
        const raw = offset ? font.readUInt16BE(offsetAt + offset + (code - start) * 2) : code;
        if (raw || !offset) glyphs.set(code, (raw + delta) & 0xffff);
      }
    }
  }
  const glyph = (letter: string) => glyphs.get(letter.codePointAt(0) ?? 0) ?? 0;
  return { glyph, width };
};

export interface Paragraph {
  text: string;
  size?: number;
  /** Space above, in points. */
  above?: number;
}

export const writePdf = (fontFile: Buffer, paragraphs: Paragraph[]): Buffer => {
  const font = readFont(fontFile);
  const widthOf = (text: string, size: number) =>
    [...text].reduce((sum, letter) => sum + font.width(font.glyph(letter)), 0) * (size / 1000);

  const toLines = (text: string, size: number) => {
    const lines: string[] = [];
    for (const word of text.normalize('NFC').split(' ')) {
      const longer = lines.length ? `${lines.at(-1)} ${word}` : word;
      if (lines.length && widthOf(longer, size) <= PAGE.width - 2 * PAGE.margin)
        lines[lines.length - 1] = longer;
      else lines.push(word);
    }
    return lines;
  };

  const pages: string[][] = [[]];
  let y = PAGE.height - PAGE.margin;
  for (const { text, size = 11, above = 8 } of paragraphs) {
    y -= above;
    for (const line of toLines(text, size)) {
      y -= size * 1.5;
      if (y < PAGE.margin) {
        pages.push([]);
        y = PAGE.height - PAGE.margin - size * 1.5;
      }
      const codes = [...line].map((letter) => font.glyph(letter).toString(16).padStart(4, '0')).join('');
      pages.at(-1)?.push(`BT /F ${size} Tf ${PAGE.margin} ${y.toFixed(1)} Td <${codes}> Tj ET`);
    }
  }

  const objects: Buffer[] = [];
  const add = (body: string, stream?: Buffer) => {
    const parts = stream
      ? [Buffer.from(`${body}\nstream\n`), stream, Buffer.from('\nendstream')]
      : [Buffer.from(body)];
    objects.push(Buffer.concat(parts));
    return objects.length;
  };
  const addStream = (data: Buffer, more = '') => {
    const packed = deflateSync(data);
    return add(`<< /Length ${packed.length} /Filter /FlateDecode ${more} >>`, packed);
  };

  const letters = new Set(paragraphs.flatMap(({ text }) => [...text.normalize('NFC')]));
  const widths = [...letters]
    .map((letter) => `${font.glyph(letter)} [${font.width(font.glyph(letter))}]`)
    .join(' ');
  const file = addStream(fontFile, `/Length1 ${fontFile.length}`);
  const descriptor = add(
    `<< /Type /FontDescriptor /FontName /Body /Flags 4 /FontBBox [-200 -300 1200 1100] /ItalicAngle 0 /Ascent 1000 /Descent -250 /CapHeight 700 /StemV 80 /FontFile2 ${file} 0 R >>`,
  );
  const cid = add(
    `<< /Type /Font /Subtype /CIDFontType2 /BaseFont /Body /CIDSystemInfo << /Registry (Adobe) /Ordering (Identity) /Supplement 0 >> /FontDescriptor ${descriptor} 0 R /CIDToGIDMap /Identity /W [${widths}] >>`,
  );
  const type0 = add(
    `<< /Type /Font /Subtype /Type0 /BaseFont /Body /Encoding /Identity-H /DescendantFonts [${cid} 0 R] >>`,
  );
  const tree = objects.length + pages.length * 2 + 1;
  const kids = pages.map((lines) => {
    const content = addStream(Buffer.from(lines.join('\n')));
    return add(
      `<< /Type /Page /Parent ${tree} 0 R /MediaBox [0 0 ${PAGE.width} ${PAGE.height}] /Contents ${content} 0 R /Resources << /Font << /F ${type0} 0 R >> >> >>`,
    );
  });
  add(`<< /Type /Pages /Count ${kids.length} /Kids [${kids.map((kid) => `${kid} 0 R`).join(' ')}] >>`);
  const catalog = add(`<< /Type /Catalog /Pages ${tree} 0 R >>`);

  const chunks = [Buffer.from('%PDF-1.7\n')];
  const offsets: number[] = [];
  let length = chunks[0]?.length ?? 0;
  const write = (chunk: Buffer<ArrayBuffer>) => {
    chunks.push(chunk);
    length += chunk.length;
  };
  objects.forEach((object, index) => {
    offsets.push(length);
    write(Buffer.concat([Buffer.from(`${index + 1} 0 obj\n`), object, Buffer.from('\nendobj\n')]));
  });
  const start = length;
  const rows = offsets.map((offset) => `${String(offset).padStart(10, '0')} 00000 n \n`).join('');
  write(
    Buffer.from(
      `xref\n0 ${objects.length + 1}\n0000000000 65535 f \n${rows}trailer\n<< /Size ${objects.length + 1} /Root ${catalog} 0 R >>\nstartxref\n${start}\n%%EOF\n`,
    ),
  );
  return Buffer.concat(chunks);
};
