// What `node backend/server.ts` runs. It knows after a restart what it knew before: a snapshot stands in `SNAPSHOT`.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { startBackend } from './index.ts';

const port = Number(process.env.PORT || 4000);
const file = process.env.SNAPSHOT;

/** Writes what has changed since the last time. A file half written never takes the place of a whole one. */
const keepIn = (file: string) => {
  let written: Buffer = Buffer.alloc(0);
  mkdirSync(dirname(file), { recursive: true });
  return (snapshot: Buffer) => {
    if (snapshot.equals(written)) return;
    writeFileSync(`${file}.new`, snapshot);
    renameSync(`${file}.new`, file);
    written = snapshot;
  };
};

const start = (snapshot?: Buffer) =>
  startBackend({ port, controls: true, timePasses: true, snapshot, keep: file ? keepIn(file) : undefined });

const startAgain = async (file: string) => {
  try {
    return await start(readFileSync(file));
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'EADDRINUSE') throw error;
    const aside = `${file}.unreadable`;
    renameSync(file, aside);
    console.error(
      `The back end begins anew. What it knew stands in ${aside} and can't be read any more:`,
      error,
    );
    return start();
  }
};

try {
  const backend = await (file && existsSync(file) ? startAgain(file) : start());
  console.log(`The back end listens at ${backend.origin}`);
  console.log(`The customer's phone and bank: ${backend.origin}/phone`);
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken: choose another with PORT=4001` : error);
  process.exit(1);
}
