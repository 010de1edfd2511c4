// npm test: every check. `npm test -- unit journeys` runs some of them.
import { rmSync } from 'node:fs';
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

const phoneProjects = async () => {
  const remove = () =>
    ['android', 'ios'].forEach((name) => rmSync(join(root, name), { recursive: true, force: true }));
  remove();
  await run('npm run build:phones', { CI: '1' }).finally(remove);
};

await Promise.all([
  check('types', () => run('npm run types')),
  check('lint', () => run('npm run lint')),
  check('projects', phoneProjects),
]);
await Promise.all([
  check('unit', () => run('jest --ci --maxWorkers=4', { CI: '1' })),
  check('phones', () => run('expo export -p android -p ios --output-dir dist/phones', { CI: '1' })),
  check('browser', () => run('npm run build:web', { CI: '1' })).then(() =>
    check('journeys', () => run('node --test --test-concurrency=4 e2e/*.test.ts', { CHROMIUM: chromium() })),
  ),
]);

if (failed.length) stop(`Failed: ${failed.join(', ')}`);
console.log('\nEverything passed.');
process.exit(0);
