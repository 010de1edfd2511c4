import { readFile, stat } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.mp4': 'video/mp4',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/** Where a path of an address leads within the folder; undefined when it would leave it. */
const locate = (folder: string, path: string) => {
  try {
    const file = normalize(join(folder, decodeURIComponent(path)));
    return file.startsWith(normalize(folder + sep)) && !file.includes('\0') ? file : undefined;
  } catch {
    return undefined;
  }
};

const zip = promisify(gzip);
const zipped = new Map<string, Promise<Uint8Array<ArrayBuffer>>>();

/** Compressed once for each version of a file. */
const zipFile = async (file: string, body: Buffer) => {
  const version = `${file} ${(await stat(file)).mtimeMs}`;
  const known = zipped.get(version) ?? zip(body).then((small) => new Uint8Array(small));
  zipped.set(version, known);
  return known;
};

/** A file of a folder. A path without an extension is a page of the app, which its `index.html` shows. */
export const serveFile = async (folder: string, path: string, request: Request) => {
  const wanted = locate(folder, path);
  const file = wanted && !extname(wanted) ? join(folder, 'index.html') : wanted;
  const body = file && (await readFile(file).catch(() => undefined));
  if (!body) return new Response('Not found', { status: 404 });
  const type = TYPES[extname(file)] ?? 'application/octet-stream';
  const shrinks = /text|json|svg|ttf|wasm/.test(type);
  if (!shrinks || !request.headers.get('accept-encoding')?.includes('gzip')) {
    return new Response(body, { headers: { 'content-type': type } });
  }
  return new Response(await zipFile(file, body), {
    headers: { 'content-type': type, 'content-encoding': 'gzip' },
  });
};
