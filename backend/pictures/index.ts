// The static-file server: pictures and documents that are no part of the app, and the app's fonts for web pages.
import { join } from 'node:path';
import { defineDomain } from '../frame/domain.ts';
import { serveFile } from '../frame/files.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;
const FOLDERS = { '/static/': join(here, '../static'), '/fonts/': join(here, '../../public/fonts') };

export const pictures = defineDomain({
  routes: Object.fromEntries(
    Object.entries(FOLDERS).map(([prefix, folder]) => [
      prefix,
      (request: Request) => serveFile(folder, new URL(request.url).pathname.slice(prefix.length), request),
    ]),
  ),
});
