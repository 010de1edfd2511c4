// npm start: the local back end and the app, at one address. `npm start -- --new` forgets what happened before.
import { spawnSync } from 'node:child_process';
import { readdirSync, rmSync, utimesSync, watch } from 'node:fs';
import { join } from 'node:path';
import { install, isFree, root, start, stop } from './machine.mjs';

const backendPort = Number(process.env.BACKEND_PORT ?? 4000);
const appPort = Number(process.env.APP_PORT ?? 8081);

install();
for (const [port, setting] of [
  [backendPort, 'BACKEND_PORT'],
  [appPort, 'APP_PORT'],
]) {
  if (!(await isFree(port)))
    stop(`Port ${port} is taken: end what uses it, or set ${setting} to a free one.`);
}

const snapshot = join(root, '.cache', 'backend');
if (process.argv.includes('--new'))
  for (const kept of [snapshot, `${snapshot}.uploads`]) rmSync(kept, { recursive: true, force: true });

const { environment } = await import('./machine.mjs');
const env = environment({
  PORT: String(backendPort),
  EXPO_PUBLIC_BACKEND_PORT: String(backendPort),
  APP_ADDRESS: process.env.APP_ADDRESS ?? `http://localhost:${appPort}`,
  BROWSER: 'none',
  SNAPSHOT: snapshot,
  // One bundle for all screens: a bundle for each fills the bundler's memory within a hundred.
  EXPO_NO_METRO_LAZY: '1',
});
/** Editors and compilers read the schemas' types. */
const writeTypes = () =>
  spawnSync('node', ['scripts/schema-types.ts'], { cwd: root, env, stdio: 'inherit' }).status === 0;

const followSchemas = () => {
  const folder = join(root, 'backend', 'schema');
  let timer;
  const onChange = (_, name) => {
    if (!name?.endsWith('.graphql')) return;
    clearTimeout(timer);
    // The back end reads the schemas without importing them: a touched import starts it again.
    timer = setTimeout(
      () => writeTypes() && utimesSync(join(folder, 'read.ts'), new Date(), new Date()),
      200,
    );
  };
  for (const one of readdirSync(folder, { withFileTypes: true }))
    if (one.isDirectory()) watch(join(folder, one.name), onChange);
};

writeTypes();
followSchemas();
const backend = start('node', ['--watch', '--watch-preserve-output', 'backend/server.ts'], {
  stdio: ['ignore', 'inherit', 'inherit'],
  env,
});
backend.child.on('exit', (code, signal) => stop(`The back end has ended (${code ?? signal}).`));

let isReady = false;
const startBundler = () => {
  const { child } = start('expo', ['start', '--port', String(appPort)], { stdio: 'inherit', env });
  child.on('exit', (code, signal) => {
    // Whoever presses Ctrl+C ends it with 0.
    if (!isReady || code === 0) stop(`The app has ended (${code ?? signal}).`);
    console.log(`\n  The bundler has ended (${code ?? signal}), and starts again. The back end goes on.\n`);
    startBundler();
  });
};
startBundler();

const address = `http://localhost:${appPort}`;
const waitFor = async (url) => {
  for (;;) {
    const answer = await fetch(url).catch(() => undefined);
    if (answer?.ok) return answer.text();
    await new Promise((resolve) => setTimeout(resolve, 300));
  }
};
// The first visit bundles the app: ask for it now, so that the page opens at once.
const page = await waitFor(address);
const script = /src="([^"]+\.bundle[^"]*)"/.exec(page)?.[1];
if (script) await waitFor(new URL(script.replaceAll('&amp;', '&'), address));
isReady = true;
console.log(`
  The app runs at                 ${address}
  The customer's phone and bank:  http://localhost:${backendPort}/phone
  Customers to sign in with stand in README.md.
`);
