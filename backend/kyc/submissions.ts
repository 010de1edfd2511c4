// What the app reports of an identity check, and what follows from it.
import { createHmac } from 'node:crypto';
import type { Customer, Kyc } from '../frame/customer.ts';
import { callerOf, type Context } from '../frame/context.ts';
import { refuse } from '../frame/errors.ts';
import { sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { notify } from '../notifications/notify.ts';
import type {
  SubmitKycResultInput,
  UpdateKycSelfieInput,
  UpdateMyKycInput,
} from '../schema/generated/app.d.ts';
import { checkOf, type Card, type Check, type Submission } from './records.ts';
import { isAsRead, provesCustomer, reportedDay } from './rules.ts';

const LIFE = 5 * 60_000;
const SIGNATURE = /^ts=(\d+),msg=([\da-f]{64})$/;

const usedSignaturesOf = defineState('kyc.signatures', () => new Set<string>());

/** Takes a report only once, and only when the app has just signed it for this customer. */
const checkSignature = (store: Store, { id }: Customer, signature = '') => {
  const [, ts = '', msg = ''] = SIGNATURE.exec(signature) ?? [];
  const payload = `${ts}.${JSON.stringify({ userId: id, source: 'mavelo-app' })}`;
  const right = createHmac('sha256', store.settings.kycSigningKey).update(payload).digest('hex');
  const isFresh = Math.abs(store.clock.now() - Number(ts)) < LIFE;
  const used = usedSignaturesOf(store);
  if (!sameText(msg, right) || !isFresh || used.has(signature)) refuse('invalid_request_signature');
  used.add(signature);
};

/** The app writes "MM/DD/YYYY". */
const toDate = (text?: string | null) => {
  const [month = 1, day, year] = (text ?? '').split('/').map(Number);
  return year ? new Date(Date.UTC(year, month - 1, day)).toISOString() : null;
};

const nameParts = (fullName: string) => {
  const [last = '', ...first] = fullName.split(' ');
  return { last_name: last, first_name: first.join(' '), full_name: fullName };
};

const toKyc = (submission: Submission, status: string, { read, levelTwoAskedAt }: Check): Kyc => ({
  ...nameParts(submission.full_name ?? ''),
  status,
  birthday: toDate(submission.birthday),
  gender: submission.gender ?? null,
  address: submission.address ?? null,
  passport_issue_date: null,
  passport_issue_place: null,
  document_type: submission.document_type ?? null,
  document_number: submission.document_number ?? null,
  idcard_issue_date: toDate(submission.idcard_issue_date),
  idcard_issue_place: submission.idcard_issue_place ?? null,
  idcard_expire_date: toDate(submission.idcard_expire_date),
  idcard_type: read?.loaiCmt ?? null,
  cmnd: submission.document_number ?? null,
  // A second level that a person still looks at goes on, with the new card.
  manual_review: levelTwoAskedAt === undefined ? null : 'new',
  idcard_front_page: submission.idcard_front_page ?? null,
  idcard_back_page: submission.idcard_back_page ?? null,
  type: null,
});

/** Who somebody is stands on the card, whatever was typed. */
export const identityOn = ({ hoVaTen, namSinh }: Partial<Card> = {}): Partial<Kyc> => ({
  ...(hoVaTen && nameParts(hoVaTen)),
  ...(namSinh && { birthday: toDate(reportedDay(namSinh)) }),
});

/** A card proves the identity of one customer. */
export const isTaken = (store: Store, customerId: string, number?: string | null) =>
  [...store.customers.values()].some(
    ({ id, kyc }) => id !== customerId && kyc?.status === 'approved' && kyc.document_number === number,
  );

/** The app's word alone proves nobody's identity; what the service has found counts once. */
const refuseStranger = (check: Check, number?: string | null) => {
  const { recognised } = check;
  check.recognised = undefined;
  if (!number || recognised !== number) refuse('invalid_kyc_support');
};

export const submitResult = (input: SubmitKycResultInput, context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  checkSignature(store, customer, input.signature ?? '');
  if (isTaken(store, customer.id, input.document_number)) refuse('invalid_kyc_support');
  const check = checkOf(store, customer.id);
  check.submission = input;
  if (input.result === 'success') {
    refuseStranger(check, input.document_number);
    const { read } = check;
    if (!provesCustomer(store, customer, read) || !isAsRead(input, read!)) refuse('invalid_kyc_support');
    customer.kyc = toKyc(input, 'approved', check);
    // The new card is what a review or a demand had waited for.
    check.demand = undefined;
    check.refusal = undefined;
    check.review = undefined;
    notify(store, customer.id, 'identity_approved', { link: 'update-profile' });
  }
  return { status: true };
};

export const updateSelfie = (input: UpdateKycSelfieInput, context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  checkSignature(store, customer, input.signature ?? '');
  if (!customer.kyc || !input.selfie) refuse('invalid_kyc_support');
  const check = checkOf(store, customer.id);
  refuseStranger(check, customer.kyc?.document_number);
  // A new selfie is no new card.
  if (check.demand === 'selfie_rejected') check.demand = undefined;
  if (check.refusal === 'SELFIE_ERROR') check.refusal = undefined;
  return { status: true };
};

/** Puts the identity check before a person. Who is verified stays so until that person has decided. */
export const updateKyc = (input: UpdateMyKycInput, context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  const check = checkOf(store, customer.id);
  const full_name = `${input.last_name ?? ''} ${input.first_name ?? ''}`.trim();
  const kyc = toKyc({ ...check.submission, ...input, full_name }, 'pending', check);
  check.review = { kyc, askedAt: store.clock.now() };
  if (customer.kyc?.status !== 'approved') customer.kyc = kyc;
  const { type, selfie, date, country_residence, passport_data_page, address_country } = input;
  const sent = { type, selfie, date, country_residence, passport_data_page, address_country };
  return { ...kyc, ...sent, id: customer.id, last_review: null };
};

const REFUSALS: Record<string, string> = {
  ID_ERROR: 'stock.rodizo_open_account_message.kyc_document_invalid',
  SELFIE_ERROR: 'stock.rodizo_open_account_message.kyc_selfie_center_must_be_valid',
};

export const requestReview = (context: Context) => {
  const { kyc, id } = callerOf(context);
  const check = checkOf(context.store, id);
  const errorCode = check.refusal;
  if (errorCode) return { kyc, errorCode, errorMessage: REFUSALS[errorCode] ?? 'common.error' };
  if (!kyc) return refuse('kyc_required');
  if (!kyc.manual_review) check.levelTwoAskedAt = context.store.clock.now();
  kyc.manual_review ??= 'new';
  return { kyc, errorCode: null, errorMessage: null };
};
