// Draws the picture files of the app and of the local back end from the app's own drawings.
//   node tools/pictures/draw.mjs            every picture
//   node tools/pictures/draw.mjs home       those whose path holds "home"
import './load-drawings.mjs';
import { mkdir, readdir, readFile, writeFile } from 'node:fs/promises';
import { dirname, join } from 'node:path';
import { renderToStaticMarkup } from 'react-dom/server';
import { chromium } from 'playwright-core';

const ROOT = join(import.meta.dirname, '../..');
const FONTS = join(ROOT, 'src/assets/fonts');
const wanted = process.argv[2] ?? '';

const sets = (await readdir(join(import.meta.dirname, 'sets'))).map((file) => import(`./sets/${file}`));
const pictures = (await Promise.all(sets))
  .flatMap((set) => set.pictures)
  .filter(({ path }) => path.includes(wanted));

const faces = await Promise.all(
  ['Nunito-Bold', 'Nunito-ExtraBold'].map(async (face) => {
    const file = await readFile(join(FONTS, `${face}.ttf`), 'base64');
    return `@font-face { font-family: '${face}'; src: url(data:font/ttf;base64,${file}) }`;
  }),
);

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' });
for (const { path, width, height, scale = 2, drawing } of pictures) {
  const page = await browser.newPage({ viewport: { width, height }, deviceScaleFactor: scale });
  const markup = renderToStaticMarkup(drawing);
  await page.setContent(
    `<style>${faces.join('')} body { margin: 0 } svg { display: block }</style>
     <svg width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" fill="none">${markup}</svg>`,
  );
  await page.evaluate(() => document.fonts.ready);
  const file = join(ROOT, path);
  await mkdir(dirname(file), { recursive: true });
  const type = path.endsWith('.jpg') ? 'jpeg' : 'png';
  await writeFile(file, await page.screenshot({ type, omitBackground: type === 'png' }));
  await page.close();
}
await browser.close();
console.log(`${pictures.length} pictures`);
