// Draws the picture files of the app and of the local back end from the app's own drawings.
//   node tools/pictures/draw.mjs            every picture
//   node tools/pictures/draw.mjs home       those whose path holds "home"
import './load-drawings.mjs';
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, extname, join } from 'node:path';
import { renderToStaticMarkup } from 'react-dom/server';
import { chromium } from 'playwright-core';

const ROOT = join(import.meta.dirname, '../..');
const wanted = process.argv[2] ?? '';

const sets = (await readdir(join(import.meta.dirname, 'sets'))).map((file) => import(`./sets/${file}`));
const pictures = (await Promise.all(sets))
  .flatMap((set) => set.pictures)
  .filter(({ path }) => path.includes(wanted));

const faces = await Promise.all(
  ['Nunito-Bold', 'Nunito-ExtraBold'].map(async (face) => {
    const file = await readFile(join(ROOT, `src/assets/fonts/${face}.ttf`), 'base64');
    return `@font-face { font-family: '${face}'; src: url(data:font/ttf;base64,${file}) }`;
  }),
);

const markupOf = ({ width, height, drawing }) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${renderToStaticMarkup(drawing)}</svg>`;

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });

const open = async (picture) => {
  const { width, height, scale = 2 } = picture;
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  await page.setContent(
    `<style>${faces.join('')} body { margin: 0 } svg { display: block }</style>${markupOf(picture)}`,
  );
  await page.evaluate(() => document.fonts.ready);
  return page;
};

const photograph = async (picture, type) =>
  (await open(picture)).screenshot({ type, omitBackground: type === 'png' });

const print = async (picture) =>
  (await open(picture)).pdf({ width: `${picture.width}px`, height: `${picture.height}px`, pageRanges: '1' });

const write = {
  '.png': (picture) => photograph(picture, 'png'),
  '.jpg': (picture) => photograph(picture, 'jpeg'),
  '.svg': markupOf,
  '.pdf': print,
};

for (const picture of pictures) {
  const file = join(ROOT, picture.path);
  await mkdir(dirname(file), { recursive: true });
  await writeFile(file, await write[extname(file)](picture));
}
await browser.close();
console.log(`${pictures.length} pictures`);
