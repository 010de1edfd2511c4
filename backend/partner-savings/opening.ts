// The opening of an account at the partner: five steps, a one-time code, and the partner's decision.
import type { Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import type { Store } from '../frame/store.ts';
import { hasLeft } from '../identity/accounts.ts';
import { sendOwnCode, spendOwnCode } from '../identity/codes.ts';
import { defineOpeningSteps, isIdentified } from '../kyc/openingSteps.ts';
import { notify } from '../notifications/notify.ts';
import { checkMaintenance } from './partner.ts';
import { stateOf, type Account } from './records.ts';

/** How long the partner takes for a decision, in seconds. */
export const DECISION = 3;
export const PARTNER_ACTOR = 'savings partner';

export const accountOf = (store: Store, customerId: string) => stateOf(store).accounts.get(customerId);

export const ownAccount = (store: Store, customer: Customer, id: string) => {
  const account = accountOf(store, customer.id);
  return account?.id === id ? account : refuse('account_not_found');
};

/** Whoever saves there has an account that the partner has approved. */
export const approvedAccount = (store: Store, customer: Customer) => {
  const account = accountOf(store, customer.id);
  return account?.status === 'APPROVED' ? account : refuse('account_not_approved');
};

export const steps = defineOpeningSteps('partner-savings', {
  EKYC: isIdentified,
  PHONE: ({ phone }) => !!phone,
  EMAIL: ({ email }) => !!email,
  SIGN_CONTRACT: ({ id }, store) => (accountOf(store, id)?.status ?? 'REJECTED') !== 'REJECTED',
  OTP: ({ id }, store) => !!accountOf(store, id)?.confirmedAt,
});

/** The customer has agreed to the partner's contract. Whoever waits for a decision keeps the account as it is. */
export const openAccount = (store: Store, customer: Customer) => {
  const known = accountOf(store, customer.id);
  if (known?.status === 'BLOCKED') refuse('account_blocked');
  if (known && known.status !== 'REJECTED') return known;
  checkMaintenance(store, 'ACCOUNT_OPENING_MAINTENANCE');
  if (!isIdentified(customer)) refuse('kyc_required');
  if (!customer.phone || !customer.email) refuse('contact_required');
  const now = store.clock.now();
  const { accounts } = stateOf(store);
  const account: Account = {
    id: `kafi-account-${customer.id}`,
    customerId: customer.id,
    status: 'PROCESSING',
    reason: null,
    createdAt: known?.createdAt ?? now,
    updatedAt: now,
    // Nobody else's, also when the customer's phone number is somebody else's one day.
    number: known?.number ?? `968${260_000_001 + accounts.size}`,
  };
  accounts.set(customer.id, account);
  // A code that was entered for a refused account is older, and doesn't count.
  steps.store(store, customer, { code: 'SIGN_CONTRACT' });
  return account;
};

export const sendOpeningCode = (store: Store, customer: Customer, accountId: string) => {
  ownAccount(store, customer, accountId);
  stateOf(store).codeFor.delete(customer.id);
  sendOwnCode(store, customer);
};

export const confirmAccount = (store: Store, customer: Customer, accountId: string, code: string) => {
  const account = ownAccount(store, customer, accountId);
  if (account.status !== 'PROCESSING' || stateOf(store).codeFor.has(customer.id)) refuse('invalid_otp');
  if (!spendOwnCode(store, customer, code)) refuse('invalid_otp');
  account.confirmedAt ??= store.clock.now();
  steps.store(store, customer, { code: 'OTP' });
};

/** The partner knows this person already by another account. */
const isKnown = (store: Store, { customerId }: Account) => {
  const cardOf = (id: string) => store.customers.get(id)?.kyc?.document_number;
  return [...stateOf(store).accounts.values()].some(
    (other) =>
      other.customerId !== customerId &&
      other.status === 'APPROVED' &&
      cardOf(other.customerId) === cardOf(customerId),
  );
};

/** The partner decides on the accounts whose owners have confirmed them, and are still here. */
export const decideAccounts = (store: Store) => {
  const { accounts, refusals } = stateOf(store);
  for (const account of accounts.values()) {
    if (account.status !== 'PROCESSING' || !account.confirmedAt) continue;
    if (hasLeft(store, account.customerId)) continue;
    if (!hasActed(store, PARTNER_ACTOR, account.confirmedAt, DECISION)) continue;
    const reason = refusals.get(account.customerId) ?? (isKnown(store, account) ? 'CIF001' : null);
    const status = reason === null ? 'APPROVED' : 'REJECTED';
    Object.assign(account, { status, reason, updatedAt: store.clock.now() });
    if (status === 'REJECTED') delete account.confirmedAt;
    const [news, page] =
      reason === null
        ? (['account_opened', 'account-approved'] as const)
        : (['account_refused', 'account-rejected'] as const);
    notify(store, account.customerId, news, { name: 'Kafi', link: `kafi/${page}` });
  }
};
