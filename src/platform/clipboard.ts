import { getStringAsync, setStringAsync } from 'expo-clipboard';

export type Clipboard = {
  copy: (text: string) => Promise<void>;
  read: () => Promise<string>;
};

export const clipboard: Clipboard = {
  copy: async (text) => void (await setStringAsync(text)),
  read: () => getStringAsync(),
};
