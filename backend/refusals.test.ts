/*
 * Reads source files as text and checks that the keys passed to `refuse` as quoted literals stand
 * in the Vietnamese and the English text tables. One test searches the whole back end and joins
 * all tables of a language; the other takes one partner's folder and its own table at a time. No
 * back end is started, so a key held in a variable goes unnoticed.
 */
import { globSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const root = join(__dirname, '..');
const read = (pattern: string) =>
  globSync(pattern, { cwd: root }).map((file) => readFileSync(join(root, file), 'utf8'));

test('every refusal of the back end has a text in both languages', () => {
  const refusals = read('backend/**/*.ts').flatMap((text) =>
    [...text.matchAll(/\brefuse\(\s*'([^']+)'/g)].map(([, key = '']) => key),
  );
  const hasText = (language: string) => {
    const tables = read(`src/**/texts/**/${language}.ts`).join('\n');
    // With the `m` flag `^` matches at each line start, and the two spaces admit only keys at the
    // first level of a table.
    return (key: string) => new RegExp(`^  ${key}:`, 'm').test(tables);
  };
  const inVietnamese = hasText('vi');
  const inEnglish = hasText('en');
  // If the pattern found no calls, the list below would be empty and the test would pass without
  // checking anything.
  expect(refusals.length).toBeGreaterThan(20);
  expect(refusals.filter((key) => !inVietnamese(key) || !inEnglish(key))).toEqual([]);
});

// Partners answer a code, whose text stands in a table of its own.
test.each([
  ['partner-savings', 'src/libs/ui/texts/wealth/partner-savings'],
  ['insurance', 'src/apps/insurance/texts/refusals'],
  ['fund-partner', 'src/apps/fund-partner/texts/refusals'],
])('the app knows whatever %s answers', (domain, texts) => {
  const refusals = read(`backend/${domain}/*.ts`)
    .flatMap((text) => [...text.matchAll(/\brefuse\('([^']+)'/g)])
    .map(([, code = '']) => code);
  expect(refusals.length).toBeGreaterThan(5);
  for (const language of ['vi', 'en']) {
    // A table that isn't found becomes an empty text, so every code is then reported as lacking.
    const [table = ''] = read(`${texts}/${language}.ts`);
    expect(refusals.filter((code) => !table.includes(`\n  ${code}:`))).toEqual([]);
  }
});
