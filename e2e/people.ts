// Who stands before the camera.
import { readFileSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

const root = join(import.meta.dirname, '..');
const addressOf = (svg: string) => `data:image/svg+xml;base64,${Buffer.from(svg).toString('base64')}`;

/** A part of a photo that comes with the package that finds faces. */
const cut = (photo: string, [x, y, width]: [x: number, y: number, width: number]) => {
  const file = readFileSync(join(root, 'node_modules/@vladmandic/face-api/demo', photo)).toString('base64');
  return addressOf(
    `<svg xmlns="http://www.w3.org/2000/svg" width="480" height="640" viewBox="${x} ${y} ${width} ${(width * 4) / 3}">` +
      `<image width="1920" href="data:image/jpeg;base64,${file}"/></svg>`,
  );
};

/** Pictures for `control.kyc.film`. */
export const people = {
  nobody: () => addressOf('<svg xmlns="http://www.w3.org/2000/svg" width="480" height="640"/>'),
  severalPeople: () => cut('sample6.jpg', [1090, 100, 660]),
  somebodyElse: () => cut('sample6.jpg', [1047, 230, 420]),
};

/** The customer as a film for a browser's camera: a second straight, one to the right, one to the left. */
export const filmCustomer = () => {
  const file = join(tmpdir(), `customer-${process.pid}.mjpeg`);
  const pictures = ['straight', 'right', 'left'].map((pose) =>
    readFileSync(join(root, 'backend/kyc/person', `${pose}.jpg`)),
  );
  writeFileSync(file, Buffer.concat(pictures.flatMap((picture) => Array<Buffer>(30).fill(picture))));
  return file;
};
