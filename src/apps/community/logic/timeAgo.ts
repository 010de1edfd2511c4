import i18n from '@/core/texts';
import { dayjs, normalizeDate, serverNow } from '@/core/utils';

/** How long ago a server's date was, in the app's language; "" without a date. */
export const timeAgo = (date: string | null | undefined): string =>
  date
    ? dayjs(normalizeDate(date.replace(' ', 'T')))
        .locale(i18n.language)
        .from(serverNow())
    : '';
