// npm run bench: what the first screen of the shipped browser version costs.
import { chromium, environment, install, root, start, stop } from './machine.mjs';

install();
const { child } = start('node', ['scripts/measure.ts'], {
  stdio: 'inherit',
  cwd: root,
  env: environment({ CHROMIUM: chromium() }),
});
child.on('exit', (code) => (code ? stop('The measurement has failed.') : process.exit(0)));
