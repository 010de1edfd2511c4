import { Platform } from 'react-native';
import { permissions, type PermissionStatus } from '@/platform/permissions';
import { navigate, type RouteName } from '../navigation';

/** A part of the phone book is enough to find friends. */
export const ALLOWED_CONTACT_PERMISSIONS: readonly PermissionStatus[] = ['granted', 'limited'];

export const allowsContacts = (status: PermissionStatus) => ALLOWED_CONTACT_PERMISSIONS.includes(status);

/** Asks for the phone book. Where there is none, or the phone fails, it can't be read either. */
export const checkContactsPermission = async (onGranted: () => void, onDenied: () => void) => {
  const status = await permissions.request('contacts').catch(() => undefined);
  if (status && allowsContacts(status)) onGranted();
  else onDenied();
};

interface Answers {
  onGranted: (status: PermissionStatus) => void;
  /** Also where there is no phone book, as in a browser. */
  onDenied?: () => void;
  /** Who asks, for the guide to the phone's settings. */
  fromScreen?: RouteName;
  campaignPid?: string;
  campaignName?: string;
}

/** Asks for the phone book. Where the phone no longer asks, a guide leads to its settings. */
export const requestContactsPermission = async ({ onGranted, onDenied, ...asking }: Answers) => {
  try {
    const before = await permissions.check('contacts');
    const status = before === 'blocked' ? before : await permissions.request('contacts');
    // An iPhone's first no is already its last; the customer has only just said it.
    const isClosed = before === 'blocked' || (status === 'blocked' && Platform.OS === 'android');
    if (allowsContacts(status)) onGranted(status);
    else if (isClosed) navigate('GSAccessPhoneBookGuideScreen', asking);
    else onDenied?.();
  } catch {
    onDenied?.();
  }
};
