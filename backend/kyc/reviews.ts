// People look at the checks that were not clear, and at those whose customer asked for it.
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { approveCard } from '../identity/former.ts';
import { notify } from '../notifications/notify.ts';
import { allChecks, checkOf } from './records.ts';
import { provesCustomer } from './rules.ts';
import { identityOn, isTaken } from './submissions.ts';

/** How long a clerk takes. */
const SECONDS = 30;

interface Decision {
  customerId: string;
  isApproved: boolean;
}

/** A person has decided. */
export const decide = (store: Store, { customerId, isApproved }: Decision) => {
  const customer = store.customers.get(customerId);
  if (!customer?.kyc) return refuse('customer_not_found');
  const check = checkOf(store, customerId);
  const isLevelTwoAsked = customer.kyc.manual_review === 'new';
  if (check.review && isApproved) {
    approveCard(store, customer, { ...check.review.kyc, ...identityOn(check.read), status: 'approved' });
    // That was the new check that had been asked for.
    check.demand = undefined;
    check.refusal = undefined;
  } else if (customer.kyc.status === 'pending') customer.kyc.status = 'rejected';
  if (isLevelTwoAsked) customer.kyc.manual_review = isApproved ? 'success' : null;
  check.review = undefined;
  check.levelTwoAskedAt = undefined;
  if (isApproved) return notify(store, customerId, 'identity_approved', { link: 'update-profile' });
  const isKept = customer.kyc.status === 'approved';
  return notify(store, customerId, isKept ? 'identity_kept' : 'identity_rejected', { link: 'kyc' });
};

/**
 * Clerks see what the service may miss, such as a wrongly read name. They refuse whom it has not found to be the card's
 * owner, and a card that can't prove this customer.
 */
export const reviewChecks = (store: Store) => {
  for (const [customerId, { review, levelTwoAskedAt, selfie, read }] of allChecks(store)) {
    const askedAt = review?.askedAt ?? levelTwoAskedAt;
    if (askedAt === undefined || !hasActed(store, 'identity clerks', askedAt, SECONDS)) continue;
    const customer = store.customers.get(customerId);
    const number = (review?.kyc ?? customer?.kyc)?.document_number;
    // A face that belongs to another card says nothing of this one.
    const isOwner = selfie?.isOwner === true && selfie.card === number;
    const isProven =
      isOwner &&
      !!number &&
      read?.soCmt === number &&
      !!customer &&
      provesCustomer(store, customer, read) &&
      !isTaken(store, customerId, number);
    const isApproved = review ? isProven : !selfie || isOwner;
    decide(store, { customerId, isApproved });
  }
};
