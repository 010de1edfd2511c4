import { permissions } from '@/platform/permissions';

/** Whether the phone shows the app's notifications; the customer is asked where that is still possible. */
export const checkNotificationsPermission = async () => {
  const status = await permissions.check('notification');
  const isOpen = status === 'denied' || status === 'unavailable';
  return (isOpen ? await permissions.request('notification') : status) === 'granted';
};
