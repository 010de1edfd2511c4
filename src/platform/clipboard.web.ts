import type { Clipboard } from './clipboard';

let inMemory = '';

/** The browser's clipboard, or memory where there is none (tests). */
export const clipboard: Clipboard = {
  copy: async (text) => {
    inMemory = text;
    await globalThis.navigator?.clipboard?.writeText(text);
  },
  read: async () => (await globalThis.navigator?.clipboard?.readText()) ?? inMemory,
};
