// Looks at the pictures that the reading service is sent, in a thread of its own: it takes a tenth of a second a picture.
import { join } from 'node:path';
import { Worker } from 'node:worker_threads';
import type { Answer, Question } from './eyes.worker.ts';

const here = typeof __dirname === 'string' ? __dirname : import.meta.dirname;

let worker: Worker | undefined;
let count = 0;

interface Asked {
  resolve: (answer: Answer) => void;
  reject: (error: Error) => void;
}
const asked = new Map<number, Asked>();

const start = () => {
  // It takes in a file of the app, which says nothing of its kind of module.
  const execArgv = ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON'];
  const started = new Worker(join(here, 'eyes.worker.ts'), { execArgv });
  started.on('message', ({ id, answer }: { id: number; answer: Answer }) => {
    asked.get(id)?.resolve(answer);
    asked.delete(id);
    if (asked.size === 0) started.unref();
  });
  started.on('error', (error: Error) => {
    worker = undefined;
    for (const { reject } of asked.values()) reject(error);
    asked.clear();
  });
  return started;
};

const ask = (question: Question) =>
  new Promise<Answer>((resolve, reject) => {
    worker ??= start();
    worker.ref();
    count += 1;
    asked.set(count, { resolve, reject });
    worker.postMessage({ id: count, question });
  });

/** Gets ready while the customer takes the photos. */
export const openEyes = () => void ask({}).catch(() => undefined);

/** The text of the code in a JPEG picture (as Base64); nothing when it shows none. */
export const readCodeIn = async (picture: string) => (await ask({ picture })) as string | undefined;

/** What speaks against three poses that show the owner of the card: left, straight and right. */
export const compareFaces = async (card: string, poses: string[]) =>
  (await ask({ card, poses })) as 'poses' | 'person' | undefined;

/** Whether a selfie shows the owner of the card. */
export const isOwner = async (card: string, selfie: string) => (await ask({ card, selfie })) === 'owner';
