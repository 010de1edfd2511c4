// A flat drawing needs few colours: a PNG of at most 256 is a third as large, and looks the same.
import { crc32, deflateSync } from 'node:zlib';

/** Runs in the browser, which reads the file. Answers the colours (RGBA) and each pixel's place among them. */
const findColours = async (file) => {
  const picture = await createImageBitmap(await (await fetch(`data:image/png;base64,${file}`)).blob());
  const { width, height } = picture;
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  canvas.drawImage(picture, 0, 0);
  const pixels = new Uint32Array(canvas.getImageData(0, 0, width, height).data.buffer);

  const counts = new Map();
  for (const pixel of pixels) counts.set(pixel, (counts.get(pixel) ?? 0) + 1);
  const channels = (pixel) => [0, 8, 16, 24].map((shift) => (pixel >>> shift) & 255);
  const distance = (one, other) => one.reduce((sum, channel, at) => sum + (channel - other[at]) ** 2, 0);
  const byUse = [...counts]
    .sort(([, one], [, other]) => other - one)
    .map(([pixel]) => [pixel, channels(pixel)]);

  /** The most used colours that differ by more than `least`; the edges between two areas need only some. */
  const choose = (least) => {
    const chosen = [];
    for (const [, colour] of byUse) {
      if (chosen.every((other) => distance(colour, other) > least)) chosen.push(colour);
      if (chosen.length > 256) return choose(least * 1.5 + 8);
    }
    return chosen;
  };
  const colours = choose(0);
  const places = new Map(
    byUse.map(([pixel, colour]) => {
      const distances = colours.map((other) => distance(colour, other));
      return [pixel, distances.indexOf(Math.min(...distances))];
    }),
  );
  const letters = Array.from(pixels, (pixel) => String.fromCharCode(places.get(pixel)));
  return { width, height, colours, places: btoa(letters.join('')) };
};

const chunk = (name, data) => {
  const body = Buffer.concat([Buffer.from(name), data]);
  const frame = Buffer.alloc(body.length + 8);
  frame.writeUInt32BE(data.length, 0);
  body.copy(frame, 4);
  frame.writeUInt32BE(crc32(body), body.length + 4);
  return frame;
};

export const shrink = async (page, png) => {
  const found = await page.evaluate(findColours, png.toString('base64'));
  const { width, height, colours } = found;
  const places = Buffer.from(found.places, 'base64');
  const header = Buffer.from([0, 0, 0, 0, 0, 0, 0, 0, 8, 3, 0, 0, 0]);
  header.writeUInt32BE(width, 0);
  header.writeUInt32BE(height, 4);
  const lines = Buffer.alloc((width + 1) * height);
  for (let y = 0; y < height; y++) places.copy(lines, y * (width + 1) + 1, y * width, (y + 1) * width);
  return Buffer.concat([
    Buffer.from('\x89PNG\r\n\x1a\n', 'latin1'),
    chunk('IHDR', header),
    chunk('PLTE', Buffer.from(colours.flatMap((colour) => colour.slice(0, 3)))),
    chunk('tRNS', Buffer.from(colours.map(([, , , alpha]) => alpha))),
    chunk('IDAT', deflateSync(lines, { level: 9 })),
    chunk('IEND', Buffer.alloc(0)),
  ]);
};
