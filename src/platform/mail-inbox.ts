import { requireNativeModule } from 'expo';
import { Linking, Platform } from 'react-native';

/** Opens the inbox of the phone's mail app; rejects when there is none. */
export type OpenInbox = () => Promise<void>;

export const openInbox: OpenInbox = async () => {
  // Android's own module (`modules/mail-inbox`).
  if (Platform.OS === 'android') await requireNativeModule<{ open: OpenInbox }>('MailInbox').open();
  else await Linking.openURL('message://');
};
