// npm run bench: how fast the shipped browser version is, on this machine and on a slow phone.
import { chromium, environment, install, root, start, stop } from './machine.mjs';

install();

const run = (program, args, env, output) =>
  new Promise((resolve) => {
    const options = { cwd: root, stdio: ['ignore', output, 'inherit'], env: environment(env) };
    start(program, args, options).child.on('exit', (code) =>
      code === 0 ? resolve() : stop(`${program} has failed.`),
    );
  });

console.log('Building the browser version …');
await run('npm', ['run', 'build:web'], { CI: '1' }, 'ignore');
await run('node', ['scripts/measure.ts'], { CHROMIUM: chromium() }, 'inherit');
process.exit(0);
