// Whom a card proves. The app looks at the same before it goes on, but its word alone counts for nothing.
import type { Customer } from '../frame/customer.ts';
import type { Store } from '../frame/store.ts';
import { ZONE } from '../frame/workingDays.ts';
import { isAdult } from '../identity/age.ts';
import type { Card, Submission } from './records.ts';

const ACCEPTED_TYPES = ['cccd_chip_ms', 'cc_2024'];

/** "14/09/1995" as "1995-09-14". */
const isoDay = (date = '') => date.split('/').reverse().join('-');
/** The same as the app reports it. */
export const reportedDay = (date = '') => date.replace(/^(\d+)\/(\d+)/, '$2/$1');

/** The app writes "MM/DD/YYYY". */
export const toDate = (text?: string | null) => {
  const [month = 1, day, year] = (text ?? '').split('/').map(Number);
  return year ? new Date(Date.UTC(year, month - 1, day)).toISOString() : null;
};

const isValid = (store: Store, { ngayHetHan, loaiCmt = '' }: Partial<Card>) => {
  const today = new Date(store.clock.now() + ZONE).toISOString().slice(0, 10);
  const isOver = !!ngayHetHan && isoDay(ngayHetHan) < today;
  return !isOver && ACCEPTED_TYPES.some((type) => loaiCmt.includes(type));
};

/** Nobody who is verified becomes somebody else. Thousands share a name. */
const isSamePerson = ({ kyc }: Customer, { hoVaTen = '', namSinh }: Partial<Card>) =>
  kyc?.status !== 'approved' ||
  (kyc.full_name?.toLowerCase() === hoVaTen.toLowerCase() &&
    (!kyc.birthday || kyc.birthday.slice(0, 10) === toDate(reportedDay(namSinh))?.slice(0, 10)));

/** Whether a card that was read can prove this customer. */
export const provesCustomer = (store: Store, customer: Customer, card?: Partial<Card>) =>
  !!card && isValid(store, card) && isAdult(store, isoDay(card.namSinh)) && isSamePerson(customer, card);

/** Whether the app reports what was read. Corrections are for people to look at. */
export const isAsRead = (report: Submission, card: Partial<Card>) =>
  report.document_number === card.soCmt &&
  report.full_name === card.hoVaTen &&
  report.birthday === reportedDay(card.namSinh);
