// Referral codes: a customer's own code, the one they chose, or their phone number; and those of partners.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import type { Store } from '../frame/store.ts';
import { findCustomer } from '../identity/accounts.ts';
import { phoneOf } from '../identity/contacts.ts';
import { hasSavedBefore } from '../savings/eligibility.ts';
import { addReferral, hasBrought, whoBrought } from './referrals.ts';

const PARTNERS = new Map([['DOITAC2024', 'Cộng đồng Tài chính Trẻ']]);

/** Codes are written in capitals; whoever types one may not do so. */
const written = (code: string) => code.trim().toUpperCase();

export const partnerOf = (code: string) => PARTNERS.get(written(code));

export const referrerOf = (store: Store, code: string) =>
  [...store.customers.values()].find(
    ({ referral_code, custom_referral_code, status }) =>
      status !== 'deactivated' &&
      [referral_code, custom_referral_code].some((own) => own && written(own) === written(code)),
  ) ?? findCustomer(store, phoneOf(code));

/** Who stands behind a code, for this customer: a friend may have had another phone number when theirs was used. */
export const friendBehind = (store: Store, { id, referred_code }: Customer, code: string) =>
  (referred_code === written(code) ? whoBrought(store, id) : undefined) ?? referrerOf(store, code);

/** Why a customer can't use a code; nothing when they can. */
export const whyInvalid = (store: Store, customer: Customer, code: string) => {
  if (partnerOf(code)) return null;
  const referrer = referrerOf(store, code);
  if (!referrer) return 'USER_NOT_EXISTED';
  if (referrer.id === customer.id) return 'NOT_ALLOW_OWN_REFERRAL_CODE';
  if (hasBrought(store, customer.id, referrer.id)) return 'NOT_ALLOW_REFEREE_CODE';
  return referrer.status === 'cheating' ? 'USER_IS_CHEATER' : null;
};

/** Friends bring new customers only, and whoever comes back is none. */
export const canBeBrought = (store: Store, { id, status }: Customer) =>
  status !== 'invested' && !hasSavedBefore(store, id);

/** Records who brought the customer; answers the referrer, if it is not a partner. */
export const applyCode = (store: Store, customer: Customer, code: string) => {
  if (whyInvalid(store, customer, code)) refuse('referral_code_invalid');
  if (customer.referred_code) refuse('referral_code_already_applied');
  if (!canBeBrought(store, customer)) refuse('referral_code_for_new_customers');
  customer.referred_code = written(code);
  const referrer = partnerOf(code) ? undefined : referrerOf(store, code);
  if (referrer) addReferral(store, referrer, customer);
  return referrer;
};
