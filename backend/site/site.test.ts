import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import * as constants from '../../src/core/constants/links';
import { articlesOf } from '../funds/documents.ts';
import type { Context } from '../frame/context.ts';
import { createBackend } from '../index.ts';

const ROOT = join(__dirname, '../..');
const ORIGIN = 'http://localhost:4000';
const { MAVELO_WEBPAGE_URL: SITE, SUPPORT_URL, BLOG_URL } = constants;

const STARTS: Record<string, string> = {
  'Config.WEB_SITE': SITE,
  MAVELO_WEBPAGE_URL: SITE,
  SUPPORT_URL,
  BLOG_URL,
};

/** The addresses that a source file puts together. */
const linksIn = (file: string) => {
  const source = readFileSync(join(ROOT, file), 'utf8');
  const pathsAt = (place: RegExp) => [...source.matchAll(place)].map(([, path = '']) => SITE + path);
  return [
    ...[...source.matchAll(/\$\{([\w.]+)\}(\/[\w/-]+)/g)].flatMap(([, name = '', path = '']) =>
      name in STARTS ? STARTS[name] + path : [],
    ),
    ...pathsAt(/'\/site(\/[\w/-]+)'/g),
    ...pathsAt(/_link: '(\/[\w/-]+)'/g),
    // A path that stands apart from the site's name.
    ...(source.includes('MAVELO_WEBPAGE_URL') ? pathsAt(/'(\/[\w/-]+)'/g) : []),
  ];
};

test('every page of the site to which the app leads is there', async () => {
  const files = globSync('{src/apps,backend}/**/*.{ts,tsx}', { cwd: ROOT }).filter(
    (file) => !file.includes('.test.'),
  );
  const links = new Set([
    ...Object.values(constants).filter((link) => link.startsWith(SITE)),
    ...articlesOf({ origin: new URL(SITE).origin, language: 'vi' } as Context).map(({ url }) => url),
    ...files.flatMap(linksIn),
    `${SITE}/co-phieu/FPT`,
  ]);
  expect(links.size).toBeGreaterThan(25);

  const backend = createBackend();
  const missing = [];
  for (const link of links) {
    const { pathname, search } = new URL(link);
    const { status } = await backend.fetch(ORIGIN + pathname + search);
    if (status !== 200) missing.push(link);
  }
  expect(missing).toEqual([]);
  expect((await backend.fetch(`${ORIGIN}/site/co-phieu/NONE`)).status).toBe(404);
});
