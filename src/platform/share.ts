import { Share } from 'react-native';

export type ShareContent = {
  title?: string;
  message?: string;
  /** Address of a local picture or file. */
  file?: string;
  /** Its kind, "image/jpeg" for instance. */
  type?: string;
};

export type Sharing = {
  /** Opens the share sheet; answers whether something was shared. Cancelling is no failure. */
  share: (content: ShareContent) => Promise<boolean>;
  /** Opens the phone's message composer. Rejects when the phone sends no messages. */
  composeSms: (phones: string[], message: string) => Promise<void>;
};

export const { share, composeSms }: Sharing = {
  share: async ({ title, message, file, type }) => {
    if (file && !message) {
      const { shareAsync } = await import('expo-sharing');
      await shareAsync(file, { dialogTitle: title, mimeType: type });
      return true;
    }
    const { action } = await Share.share({ title, message: message ?? '', url: file });
    return action === Share.sharedAction;
  },
  composeSms: async (phones, message) => {
    const { sendSMSAsync } = await import('expo-sms');
    await sendSMSAsync(phones, message);
  },
};
