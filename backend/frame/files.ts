import { readFile } from 'node:fs/promises';
import { extname, join, normalize, sep } from 'node:path';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.webp': 'image/webp',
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

/** A file of a folder. A path without an extension is a page of the app, which its `index.html` shows. */
export const serveFile = async (folder: string, path: string) => {
  const wanted = locate(folder, path);
  const file = wanted && !extname(wanted) ? join(folder, 'index.html') : wanted;
  const body = file && (await readFile(file).catch(() => undefined));
  if (!body) return new Response('Not found', { status: 404 });
  return new Response(body, {
    headers: { 'content-type': TYPES[extname(file)] ?? 'application/octet-stream' },
  });
};
