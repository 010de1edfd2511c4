// How long an identity card is valid. Dates are "MM/DD/YYYY".
import { dayjs, serverNow } from '@/core/utils';

export const KYC_DATE = 'MM/DD/YYYY';
const LAST_DAY_OF_OLD_CARDS = '12/31/2024';
const ADULT = 18;
const FIRST_CARD = 14;
/** A card issued up to `issuedBy` is renewed at the age of `renewedAt`. */
const RENEWALS = [
  { issuedBy: 23, renewedAt: 25 },
  { issuedBy: 38, renewedAt: 40 },
  { issuedBy: 58, renewedAt: 60 },
];

const read = (date: string) => dayjs(date, KYC_DATE);
const now = () => dayjs(serverNow());

/** An old card has a number of nine digits and no chip. */
export const isOldCard = (documentNumber: string) => documentNumber.length === 9;

const renewalOf = (issueDate: string, birthday: string) => {
  const birth = read(birthday);
  const renewal = RENEWALS.find(({ issuedBy }) => !read(issueDate).isAfter(birth.add(issuedBy, 'year')));
  return renewal && birth.add(renewal.renewedAt, 'year');
};

/** Until when an old card is valid. */
export const calculateCMNDExpiredDate = (issueDate: string): Date => {
  const end = read(issueDate).add(15, 'year');
  const last = read(LAST_DAY_OF_OLD_CARDS);
  return (end.isBefore(last) ? end : last).toDate();
};

/** Whether the card is valid now. */
export const validateExpiredDate = (issueDate: string, birthday: string, isOld: boolean): boolean => {
  if (isOld) return now().isBefore(calculateCMNDExpiredDate(issueDate));
  if (!read(issueDate).isAfter(read(birthday).add(FIRST_CARD, 'year'))) return false;
  const renewal = renewalOf(issueDate, birthday);
  return !renewal || now().isBefore(renewal);
};

/** The last day to show for a card that names none; "" when it has none. */
export const calculateExpiredDate = (issueDate: string, birthday: string, isOld: boolean): string => {
  if (isOld) return dayjs(calculateCMNDExpiredDate(issueDate)).format(KYC_DATE);
  if (read(issueDate).isBefore(read(birthday).add(FIRST_CARD, 'year'))) return '';
  return renewalOf(issueDate, birthday)?.format(KYC_DATE) ?? '';
};

export const checkUnderEighteen = (birthday: string): boolean =>
  now().isBefore(read(birthday).add(ADULT, 'year'));
