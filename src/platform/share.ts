import { requireNativeModule } from 'expo';
import { Platform, Share } from 'react-native';

export type ShareContent = {
  title?: string;
  message?: string;
  /** Address of a local picture or file. */
  file?: string;
  /** Its kind, "image/jpeg" for instance. */
  type?: string;
};

/** Opens the share sheet; answers false when it is known that nothing was shared. Cancelling is no failure. */
export type Sharing = (content: ShareContent) => Promise<boolean>;

/** Android's own module (`modules/share-sheet`). */
type ShareSheet = {
  /** Answers whether the customer has chosen somebody. */
  share: (title: string, message: string, path: string, type: string) => Promise<boolean>;
};

/** Whether there is one; a browser on a computer may only know of mail. */
export const hasShareSheet = () => true;

const pathOf = (uri: string) => decodeURIComponent(uri.replace(/^file:\/\//, ''));

export const share: Sharing = async ({ title = '', message = '', file, type = 'image/jpeg' }) => {
  if (file && Platform.OS === 'android')
    return requireNativeModule<ShareSheet>('ShareSheet').share(title, message, pathOf(file), type);
  const { action } = await Share.share({ title, message, url: file });
  return action === Share.sharedAction;
};
