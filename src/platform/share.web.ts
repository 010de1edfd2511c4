import type { Sharing } from './share';
import { recordCall } from '@/platform/recorded-calls';

const toFile = async (uri: string, type = 'image/jpeg') => {
  const content = await (await fetch(uri)).blob();
  return new File([content], `shared.${type.split('/')[1]}`, { type });
};

export const { share, composeSms }: Sharing = {
  share: async ({ title, message, file, type }) => {
    recordCall('share', 'share', { title, message, file, type });
    const shared = { title, text: message, ...(file && { files: [await toFile(file, type)] }) };
    if (!globalThis.navigator?.canShare?.(shared)) return false;
    return navigator.share(shared).then(
      () => true,
      () => false,
    );
  },
  composeSms: async (phones, message) => {
    recordCall('share', 'composeSms', phones, message);
    globalThis.open?.(`sms:${phones.join(',')}?body=${encodeURIComponent(message)}`, '_self');
  },
};
