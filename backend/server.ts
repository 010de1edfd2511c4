// What `node backend/server.ts` runs. It knows after a restart what it knew before: a snapshot stands in `SNAPSHOT`.
import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { randomDigits } from './frame/secrets.ts';
import { createBackend, seededCustomers, startBackend } from './index.ts';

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

/** What the file knows. One that can't be read any more is set aside, and the back end begins anew. */
const readKept = (file: string) => {
  const snapshot = readFileSync(file);
  try {
    createBackend({ snapshot });
    return snapshot;
  } catch (error) {
    const aside = `${file}.unreadable-${randomDigits(6)}`;
    renameSync(file, aside);
    console.error(
      `The back end begins anew. What it knew stands in ${aside} and can't be read any more:`,
      error,
    );
    return undefined;
  }
};

try {
  const backend = await startBackend({
    port,
    controls: true,
    timePasses: true,
    snapshot: file && existsSync(file) ? readKept(file) : undefined,
    keep: file ? keepIn(file) : undefined,
    uploads: file && `${file}.uploads`,
  });
  console.log(`The back end listens at ${backend.origin}`);
  console.log(`The customer's phone and bank: ${backend.origin}/phone`);
  const missing = Object.values(seededCustomers).filter(({ id }) => !backend.store.customers.has(id));
  if (missing.length)
    console.log(
      `What was kept is older than these customers, and goes on without them: ${missing.map(({ phone }) => phone).join(', ')}. \`npm start -- --new\` begins anew, with all.`,
    );
} catch (error) {
  const taken = (error as NodeJS.ErrnoException).code === 'EADDRINUSE';
  console.error(taken ? `Port ${port} is taken: choose another with PORT=4001` : error);
  process.exit(1);
}
