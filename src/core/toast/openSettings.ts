import { t } from '@/core/texts';
import { permissions } from '@/platform/permissions';
import { showToast } from '.';

/** Where the customer takes back a "no". A browser's settings don't open from a page: it says where to look. */
export const openSettings = async () => {
  if (!(await permissions.openSettings())) showToast(t('common.browser_settings'));
};
