// The static-file server: pictures and documents that are no part of the app, and the app's fonts for web pages.
import { join } from 'node:path';
import { defineDomain } from '../frame/domain.ts';
import { serveFile } from '../frame/files.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;
const FOLDERS = { '/static/': join(here, '../static'), '/fonts/': join(here, '../../public/fonts') };

/** The forms that a picture may have for this language and look, the closest first. */
const formsOf = (path: string, wanted: URLSearchParams) => {
  const language = wanted.get('lang') === 'en' ? '-en' : '';
  const look = wanted.get('look') === 'premium' ? '-premium' : '';
  const endings = new Set([language + look, look, language, '']);
  return [...endings].map((ending) => path.replace(/(?=\.\w+$)/, ending));
};

const serve = async (folder: string, prefix: string, request: Request) => {
  const { pathname, searchParams } = new URL(request.url);
  let answer = new Response('Not found', { status: 404 });
  for (const path of formsOf(pathname.slice(prefix.length), searchParams)) {
    answer = await serveFile(folder, path, request);
    if (answer.ok) break;
  }
  return answer;
};

export const pictures = defineDomain({
  routes: Object.fromEntries(
    Object.entries(FOLDERS).map(([prefix, folder]) => [
      prefix,
      (request: Request) => serve(folder, prefix, request),
    ]),
  ),
});
