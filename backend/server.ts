// What `node backend/server.ts` runs. It knows after a restart what it knew before: a snapshot stands in `SNAPSHOT`.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { startBackend, type Backend } from './index.ts';

const port = Number(process.env.PORT || 4000);
const file = process.env.SNAPSHOT;

const start = (snapshot?: Buffer) => startBackend({ port, controls: true, timePasses: true, snapshot });

const startAgain = async (file: string) => {
  try {
    return await start(readFileSync(file));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') throw error;
    console.error(`${file} can't be read any more, so the back end begins anew:`, error);
    return start();
  }
};

/** Writes what has changed since the last time. A file half written never takes the place of a whole one. */
const keepSnapshot = (backend: Pick<Backend, 'snapshot'>, file: string) => {
  let written = Buffer.alloc(0);
  const write = () => {
    const snapshot = backend.snapshot();
    if (snapshot.equals(written)) return;
    mkdirSync(dirname(file), { recursive: true });
    writeFileSync(`${file}.new`, snapshot);
    renameSync(`${file}.new`, file);
    written = snapshot;
  };
  setInterval(write, 1000);
  for (const signal of ['SIGTERM', 'SIGINT'] as const)
    process.on(signal, () => {
      write();
      process.exit(0);
    });
};

try {
  const backend = await (file && existsSync(file) ? startAgain(file) : start());
  if (file) keepSnapshot(backend, file);
  console.log(`The back end listens at ${backend.origin}`);
  console.log(`The customer's phone and bank: ${backend.origin}/phone`);
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken: choose another with PORT=4001` : error);
  process.exit(1);
}
