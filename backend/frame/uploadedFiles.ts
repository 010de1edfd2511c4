// What is too large for the snapshot: each change writes that anew.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Files {
  write: (name: string, body: ArrayBuffer) => void;
  read: (name: string) => ArrayBuffer | undefined;
  remove: (name: string) => void;
}

const inMemory = (): Files => {
  const files = new Map<string, ArrayBuffer>();
  return {
    write: (name, body) => void files.set(name, body),
    read: (name) => files.get(name),
    remove: (name) => void files.delete(name),
  };
};

/** Beside the snapshot, where they outlive the process. A name may hold anything. */
const inFolder = (folder: string): Files => {
  const pathOf = (name: string) => join(folder, createHash('sha256').update(name).digest('hex'));
  return {
    write: (name, body) => {
      mkdirSync(folder, { recursive: true });
      writeFileSync(pathOf(name), new Uint8Array(body));
    },
    read: (name) => {
      const path = pathOf(name);
      return existsSync(path) ? new Uint8Array(readFileSync(path)).buffer : undefined;
    },
    remove: (name) => rmSync(pathOf(name), { force: true }),
  };
};

export const createFiles = (folder?: string) => (folder ? inFolder(folder) : inMemory());
