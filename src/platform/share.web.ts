import type { Sharing } from './share';
import { recordCall } from '@/platform/recorded-calls';
import { saveAs } from './files.web';

const toFile = async (uri: string, type = 'image/jpeg') => {
  const content = await (await fetch(uri)).blob();
  return new File([content], `shared.${type.split('/')[1]}`, { type });
};

/** Browsers on a computer often have no share sheet: a picture goes to the downloads, a text into a new mail. */
const passOn = ({ title = '', text = '', files }: ShareData) => {
  const [file] = files ?? [];
  if (file) return globalThis.document && saveAs(URL.createObjectURL(file), file.name);
  globalThis.open?.(`mailto:?subject=${encodeURIComponent(title)}&body=${encodeURIComponent(text)}`, '_self');
};

export const hasShareSheet = () => !!globalThis.navigator?.canShare?.({ text: ' ' });

export const share: Sharing = async ({ title, message, file, type }) => {
  recordCall('share', 'share', { title, message, file, type });
  const shared = { title, text: message, ...(file && { files: [await toFile(file, type)] }) };
  if (!globalThis.navigator?.canShare?.(shared)) {
    passOn(shared);
    return false;
  }
  return navigator.share(shared).then(
    () => true,
    () => false,
  );
};
