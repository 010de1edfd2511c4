import i18n from '@/core/texts';
import { dayjs, normalizeDate, serverNow } from '@/core/utils';

/** How long ago a server's date was, in the app's language; "" without a date. What has just happened is not to come. */
export const timeAgo = (date: string | null | undefined): string => {
  if (!date) return '';
  const time = normalizeDate(date.replace(' ', 'T')).valueOf();
  return dayjs(Math.min(time, serverNow())).locale(i18n.language).from(serverNow());
};
