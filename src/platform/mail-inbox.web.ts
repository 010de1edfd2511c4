import { recordCall } from '@/platform/recorded-calls';
import { backendOrigin } from '@/platform/settings';
import type { OpenInbox } from './mail-inbox';

/** What the local back end sends lies on the phone that it shows. */
export const openInbox: OpenInbox = async () => {
  recordCall('mail-inbox', 'open');
  globalThis.open?.(`${backendOrigin()}/phone`, '_blank', 'noopener');
};
