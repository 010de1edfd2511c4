// npm test: every check. `npm test -- unit journeys` runs some of them.
import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { chromium, environment, install, root, start, stop } from './machine.mjs';

install();

const wanted = process.argv.slice(2);

const run = (command, env = {}) =>
  new Promise((resolve, reject) => {
    const [program, ...args] = command.split(' ');
    const { child } = start(program, args, { stdio: ['ignore', 'pipe', 'pipe'], env: environment(env) });
    const lines = [];
    for (const stream of [child.stdout, child.stderr]) stream.on('data', (text) => lines.push(text));
    child.on('error', reject);
    child.on('exit', (code) => (code === 0 ? resolve() : reject(new Error(Buffer.concat(lines).toString()))));
  });

const check = async (name, work) => {
  if (wanted.length && !wanted.includes(name)) return;
  const from = Date.now();
  const seconds = () => `${((Date.now() - from) / 1000).toFixed(0)} s`;
  console.log(`… ${name}`);
  try {
    await work();
    console.log(`✓ ${name} (${seconds()})`);
  } catch (error) {
    console.error(`${error.message}\n✗ ${name} (${seconds()})`);
    failed.push(name);
  }
};
const failed = [];

const COMPILERS = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform], 'hermesc');

/**
 * Built like a release, but both in one run, which translates what they share only once. The phones' engine compiles it;
 * as plain JavaScript it also runs in Node. Threads that collect garbage would take two cores, and save no time.
 */
const phoneBundles = async () => {
  const bundler = 'node --single-threaded-gc node_modules/expo/bin/cli';
  await run(`${bundler} export -p android -p ios --no-bytecode --no-minify --output-dir dist/phones`, {
    CI: '1',
  });
  const compile = (name) => {
    const folder = `dist/phones/_expo/static/js/${name}`;
    const [bundle] = readdirSync(join(root, folder));
    return run(`${compiler} -w -O0 -emit-binary -out dist/phones/${name}.hbc ${folder}/${bundle}`);
  };
  await Promise.all(['android', 'ios'].map(compile));
};

/** The longest first, so that the last ones are short: the size tells about how long one takes. */
const journeys = () =>
  readdirSync(join(root, 'e2e'))
    .filter((name) => name.endsWith('.test.ts'))
    .map((name) => ({ path: `e2e/${name}`, size: statSync(join(root, 'e2e', name)).size }))
    .sort((one, other) => other.size - one.size)
    .map(({ path }) => path)
    .join(' ');

await Promise.all([
  // The journeys wait for both: beside other work they would take longer than the wait.
  Promise.all([
    check('browser', () => run('npm run build:web', { CI: '1' })),
    check('unit', () => run('jest --ci --maxWorkers=5', { CI: '1' })),
  ]).then(() =>
    check('journeys', () =>
      run(`node --test --test-concurrency=8 ${journeys()}`, {
        CHROMIUM: chromium(),
        NODE_COMPILE_CACHE: join(root, '.cache', 'journeys'),
      }),
    ),
  ),
  check('types', () => run('npm run types'))
    .then(() => check('lint', () => run('npm run lint')))
    .then(() => check('projects', () => run('node scripts/check-projects.ts')))
    .then(() => check('phones', phoneBundles))
    .then(() => check('phone-journeys', () => run('node --test phone/*.test.ts'))),
]);

if (failed.length) stop(`Failed: ${failed.join(', ')}`);
console.log('\nEverything passed.');
process.exit(0);
