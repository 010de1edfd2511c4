import { dayjs } from '@/core/utils';
import { KYC_DATE } from './cardValidity';

export const SHOWN_DATE = 'DD/MM/YYYY';
const READ_DATE = /^\d{2}\/\d{2}\/\d{4}$/;

/** Whether the reading service answered a date. */
export const isReadDate = (text?: string): text is string => READ_DATE.test(text ?? '');

/** "DD/MM/YYYY" as the check keeps it; "" when it is no date. */
export const toKycDate = (text = '') => {
  const date = dayjs(text, SHOWN_DATE, true);
  return date.isValid() ? date.format(KYC_DATE) : '';
};

/** A date of the check as customers read it. */
export const showKycDate = (date: string) => (date ? dayjs(date, KYC_DATE).format(SHOWN_DATE) : '--');

/** Whether a date lies after another, or after today. */
export const isDateAfterDate = (date: string, other?: string) =>
  dayjs(date, KYC_DATE).isAfter(other ? dayjs(other, KYC_DATE) : dayjs().startOf('day'));
