// The static-file server: pictures and documents that are no part of the app.
import { join } from 'node:path';
import { defineDomain } from '../frame/domain.ts';
import { serveFile } from '../frame/files.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;
const FOLDER = join(here, '../static');
const PREFIX = '/static/';

export const pictures = defineDomain({
  routes: {
    [PREFIX]: (request) => serveFile(FOLDER, new URL(request.url).pathname.slice(PREFIX.length), request),
  },
});
