import { dayjs, formatDate, inVietnam, serverNow } from '@/core/utils';
import { KYC_DATE } from './cardValidity';

export const SHOWN_DATE = 'DD/MM/YYYY';

/** "DD/MM/YYYY" as the check keeps it; "" when it is no date. */
export const toKycDate = (text = '') => {
  const date = dayjs(text, SHOWN_DATE, true);
  return date.isValid() ? date.format(KYC_DATE) : '';
};

/** Whether the reading service answered a date. */
export const isReadDate = (text?: string) => toKycDate(text) !== '';

/** A date of the check as customers read it. */
export const showKycDate = (date: string) => (date ? dayjs(date, KYC_DATE).format(SHOWN_DATE) : '--');

/** A date of the card as the server keeps it: the same day on every phone. */
export const formatKeptDate = (date?: string | null, format = SHOWN_DATE) =>
  date ? formatDate(inVietnam(date), { format }) : '';

/** Whether a date lies after another, or after today. */
export const isDateAfterDate = (date: string, other?: string) =>
  dayjs(date, KYC_DATE).isAfter(other ? dayjs(other, KYC_DATE) : dayjs(serverNow()).startOf('day'));
