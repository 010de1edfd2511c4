// Photos of cards that were verified before the back end began: the portrait and the code, which is all that is read.
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { decode, encode } from 'jpeg-js';
import { create } from 'qrcode';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

const WIDTH = 860;
const HEIGHT = 640;
const GREY = 228;
/** Points a module of the code. */
const SCALE = 5;

interface Picture {
  data: Uint8Array;
  width: number;
  height: number;
}

const put = (photo: Picture, { data, width, height }: Picture, left: number, top: number) => {
  for (let y = 0; y < height; y += 1) {
    photo.data.set(data.subarray(y * width * 4, (y + 1) * width * 4), ((top + y) * photo.width + left) * 4);
  }
};

const drawCode = (text: string): Picture => {
  const { size, data: modules } = create(text, { errorCorrectionLevel: 'L' }).modules;
  const width = size * SCALE;
  const data = new Uint8Array(width * width * 4).fill(255);
  for (let point = 0; point < width * width; point += 1) {
    const [x, y] = [point % width, Math.floor(point / width)].map((place) => Math.floor(place / SCALE));
    if (modules[y! * size + x!]) data.fill(0, point * 4, point * 4 + 3);
  }
  return { data, width, height: width };
};

const portrait = () =>
  decode(readFileSync(join(here, 'person/portrait.jpg')), { useTArray: true, formatAsRGBA: true });

/** A JPEG photo of a side whose code says `text`. */
export const takePhoto = (text: string, hasPortrait: boolean): Buffer => {
  const photo = { data: new Uint8Array(WIDTH * HEIGHT * 4).fill(GREY), width: WIDTH, height: HEIGHT };
  if (hasPortrait) put(photo, portrait(), 0, 0);
  put(photo, drawCode(text), 510, 30);
  return encode(photo as never, 90).data;
};
