import { useState } from 'react';
import { watchSession } from '@/core/session';
import { store, updateUserInfo } from '@/core/state';
import { pickImage, resizeImage, uploadFile } from '@/core/utils';

const AVATAR_SIZE = 200;

/** Uploads a picture in the avatar's size; gives its address, or nothing when that failed. */
const upload = async (uri: string, onProgress: (percent: number) => void) => {
  try {
    const file = await resizeImage(uri, AVATAR_SIZE);
    const picture = { filename: file.name, filepath: file.uri, filetype: 'image/jpeg' };
    return await uploadFile(picture, onProgress);
  } catch {
    return undefined;
  }
};

/** Replaces the customer's picture by one of the photo library, one at a time. */
export const useNewAvatar = (onUpdate?: (avatar: string) => void) => {
  /** The per cent that have been uploaded; none while nothing is. */
  const [progress, setProgress] = useState<number>();

  const replace = async () => {
    if (progress !== undefined) return;
    const isCurrent = watchSession();
    const [picked] = (await pickImage({ mediaType: 'photo' })).assets ?? [];
    if (!picked) return;
    setProgress(0);
    const avatar = await upload(picked.uri, setProgress);
    // The picture belongs to whoever has chosen it, also when somebody else has signed in meanwhile.
    if (avatar && isCurrent()) {
      store.dispatch(updateUserInfo({ avatar }));
      onUpdate?.(avatar);
    }
    setProgress(undefined);
  };

  return { progress, replace: () => void replace().catch(() => undefined) };
};
