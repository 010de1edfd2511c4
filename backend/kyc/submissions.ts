// What the app reports of an identity check, and what follows from it.
import { createHmac } from 'node:crypto';
import type { Customer, Kyc } from '../frame/customer.ts';
import { callerOf, type Context } from '../frame/context.ts';
import { refuse } from '../frame/errors.ts';
import { sameText } from '../frame/secrets.ts';
import { defineState, type Store } from '../frame/store.ts';
import { approveCard } from '../identity/former.ts';
import { notify } from '../notifications/notify.ts';
import type {
  SubmitKycResultInput,
  UpdateKycSelfieInput,
  UpdateMyKycInput,
} from '../schema/generated/app.d.ts';
import { readUpload } from '../uploads/index.ts';
import { checkOf, type Card, type Check, type Submission } from './records.ts';
import { isAsRead, provesCustomer, reportedDay, toDate } from './rules.ts';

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

const nameParts = (fullName: string) => {
  const [last = '', ...first] = fullName.split(' ');
  return { last_name: last, first_name: first.join(' '), full_name: fullName };
};

const toKyc = (submission: Submission, status: string, { read, pictures, levelTwoAskedAt }: Check): Kyc => ({
  ...nameParts(submission.full_name ?? ''),
  status,
  birthday: toDate(submission.birthday),
  gender: submission.gender ?? null,
  address: submission.address ?? null,
  passport_issue_date: null,
  passport_issue_place: null,
  document_type: submission.document_type ?? null,
  document_number: read?.soCmt ?? null,
  idcard_issue_date: toDate(submission.idcard_issue_date),
  idcard_issue_place: submission.idcard_issue_place ?? null,
  idcard_expire_date: toDate(submission.idcard_expire_date),
  idcard_type: read?.loaiCmt ?? null,
  cmnd: read?.soCmt ?? null,
  // A second level that a person still looks at goes on, with the new card.
  manual_review: levelTwoAskedAt === undefined ? null : 'new',
  // Later faces are compared with the card that was read, whatever else the app has stored.
  idcard_front_page: pictures?.front ?? null,
  idcard_back_page: pictures?.back ?? null,
  type: null,
});

/** Who somebody is stands on the card, whatever was typed. */
export const identityOn = (card: Partial<Card> = {}): Partial<Kyc> => ({
  ...(card.hoVaTen && nameParts(card.hoVaTen)),
  ...(card.namSinh && { birthday: toDate(reportedDay(card.namSinh)) }),
  ...(card.gioiTinh && { gender: card.gioiTinh === 'NAM' ? 'male' : 'female' }),
  ...(card.noiTru && { address: card.noiTru }),
  ...(card.ngayCap && { idcard_issue_date: toDate(reportedDay(card.ngayCap)) }),
  ...(card.noiCap && { idcard_issue_place: card.noiCap }),
  ...(card.ngayHetHan && { idcard_expire_date: toDate(reportedDay(card.ngayHetHan)) }),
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
    approveCard(store, customer, { ...toKyc(input, 'approved', check), ...identityOn(read) });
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

/** Somebody looks at a name and at pictures that have really been sent. */
const checkComplete = (store: Store, input: UpdateMyKycInput) => {
  const { first_name, last_name, selfie, selfie_left, selfie_right, idcard_front_page } = input;
  const pictures = [selfie, selfie_left, selfie_right, idcard_front_page];
  if (!first_name?.trim() || !last_name?.trim() || !pictures.every((path) => path && readUpload(store, path)))
    refuse('kyc_incomplete');
};

/** Puts the identity check before a person. Whoever is verified stays so until that person has decided. */
export const updateKyc = (input: UpdateMyKycInput, context: Context) => {
  const { store } = context;
  const customer = callerOf(context);
  checkComplete(store, input);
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
  // It is a level above the first one, which this customer has not reached.
  if (kyc?.status !== 'approved' && kyc?.status !== 'pending') return refuse('kyc_required');
  if (!kyc.manual_review) check.levelTwoAskedAt = context.store.clock.now();
  kyc.manual_review ??= 'new';
  return { kyc, errorCode: null, errorMessage: null };
};
