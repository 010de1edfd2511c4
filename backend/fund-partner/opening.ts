// The opening of an account: what the partner has to know, a selfie, the partner's decision, and a signed contract.
import type { Customer } from '../frame/customer.ts';
import { hasBankAccount } from '../bank/accounts.ts';
import { readDocument } from '../documents/index.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import { randomDigits, randomToken, sameText } from '../frame/secrets.ts';
import type { Store } from '../frame/store.ts';
import { hasLeft } from '../identity/accounts.ts';
import { isAdult } from '../identity/age.ts';
import { phoneForCodes } from '../identity/codes.ts';
import { guess } from '../identity/guesses.ts';
import { sendCodeMessage } from '../identity/messages.ts';
import { defineOpeningSteps, isIdentified } from '../kyc/openingSteps.ts';
import { showsCustomer } from '../kyc/selfies.ts';
import { languageOf, notify } from '../notifications/notify.ts';
import { openUpload } from '../uploads/index.ts';
import { ACTOR, PARTNER } from './partner.ts';
import { accountOf, change, stateOf, type Account } from './records.ts';

const CODE_LENGTH = 4;
const CODE_LIFE = 5 * 60_000;
/** How long a person at the partner looks at what was not decided at once, in seconds. */
const DECISION = 3;

const isApproved = (account: Account | undefined) => account?.action === 'APPROVED';

export const steps = defineOpeningSteps('fund-partner', {
  EKYC: isIdentified,
  BANK_ACCOUNT: hasBankAccount,
  EMAIL: ({ email }) => !!email,
  PHONE: ({ phone }) => !!phone,
  FACE_MATCHING: ({ id }, store) => (accountOf(store, id)?.action ?? 'REJECTED') !== 'REJECTED',
  SIGN_CONTRACT: ({ id }, store) => !!accountOf(store, id)?.signedAt,
});

const STEP = 'dc-step-';
export const stepIdOf = (code: string) => STEP + code.toLowerCase();
export const codeOfStep = (id: string) => id.replace(STEP, '').toUpperCase();

/** Opens an address for the customer's selfie. */
export const askForSelfie = (store: Store, { id }: Customer, origin: string) => {
  const { uploadPath, path } = openUpload(store, 'selfie.jpg', 'image/jpeg', id);
  const address = origin + uploadPath;
  stateOf(store).selfies.set(id, { address, path });
  return address;
};

/** The partner knows this person already by another account. */
const isKnown = (store: Store, customer: Customer) =>
  [...stateOf(store).accounts.values()].some(
    (other) =>
      other.customerId !== customer.id &&
      other.action === 'APPROVED' &&
      store.customers.get(other.customerId)?.kyc?.document_number === customer.kyc?.document_number,
  );

const problemWith = (store: Store, customer: Customer, isAlike: boolean) =>
  stateOf(store).refusals.get(customer.id) ??
  (isKnown(store, customer) ? 'account_existed' : null) ??
  (isAlike ? null : 'face_not_matched');

/** What the partner keeps of a registration; it decides at once unless a person there is to look at it. */
export const recordAccount = (
  store: Store,
  { id: customerId, bank_info: bank }: Customer,
  reason: string | null,
) => {
  const { accounts } = stateOf(store);
  const known = accounts.get(customerId);
  const now = store.clock.now();
  const decided = reason ? 'REJECTED' : 'APPROVED';
  const account: Account = {
    id: `dc-account-${customerId}`,
    customerId,
    action: hasActed(store, ACTOR, now, 0) ? decided : 'PENDING',
    reason,
    createdAt: known?.createdAt ?? now,
    updatedAt: now,
    number: known?.number ?? `011C${600_001 + accounts.size}`,
    bank,
    contract: known?.contract ?? `/fund-contracts/${randomToken()}.pdf`,
    key: randomToken(),
  };
  accounts.set(customerId, account);
  return account;
};

interface WhiteList {
  is_enable?: boolean;
  user_ids?: string[];
  applied_from?: string | null;
}

/** The partner may be open to listed customers alone, and to those who signed up after a day. */
const checkAccess = (store: Store, { id, created_at }: Customer) => {
  const list = readDocument<WhiteList>(store, 'documents/configs/mf_dc_white_list');
  if (!list?.is_enable || list.user_ids?.includes(id)) return;
  if (!list.applied_from || !(Date.parse(created_at) > Date.parse(list.applied_from)))
    refuse('partner_not_open');
};

/** Whoever is registered, or waits for the decision, keeps the account as it is. */
const keptAccount = (store: Store, { id }: Customer) => {
  const known = accountOf(store, id);
  return known?.action === 'REJECTED' ? undefined : known;
};

/** Asks the partner for an account. Whoever has one, or waits for it, gets that; whoever was refused may ask again. */
export const register = async (store: Store, customer: Customer, address: string) => {
  const known = keptAccount(store, customer);
  if (known) return known;
  checkAccess(store, customer);
  if (!isIdentified(customer)) refuse('kyc_required');
  if (!isAdult(store, customer.kyc?.birthday)) refuse('not_enough_age');
  if (!hasBankAccount(customer)) refuse('bank_account_required');
  if (!customer.email || !customer.phone) refuse('contact_required');
  const selfie = stateOf(store).selfies.get(customer.id);
  if (selfie?.address !== address) return refuse('selfie_not_found');
  const isTheirs = await showsCustomer(store, customer, selfie.path);
  // Comparing faces takes a while: the same wish, sent twice, may have been decided on by now.
  return (
    keptAccount(store, customer) ?? recordAccount(store, customer, problemWith(store, customer, isTheirs))
  );
};

/** The partner decides on accounts that it could not decide on at once; whoever has left wants none any more. */
export const decideAccounts = (store: Store) => {
  for (const account of stateOf(store).accounts.values()) {
    if (account.action !== 'PENDING' || !hasActed(store, ACTOR, account.createdAt, DECISION)) continue;
    const customer = store.customers.get(account.customerId);
    if (!customer || hasLeft(store, account.customerId)) continue;
    const reason = stateOf(store).refusals.get(account.customerId) ?? account.reason;
    change(store, account, { action: reason ? 'REJECTED' : 'APPROVED', reason });
    // Whoever was refused needs another selfie.
    steps.store(store, customer, { code: 'FACE_MATCHING' });
    const news = reason ? 'account_refused' : 'fund_contract_waits';
    notify(store, account.customerId, news, { name: PARTNER.name, link: 'mf-open-dc-account' });
  }
};

/** The customer agrees to the contract: a code of the partner's own confirms that. */
export const askForSignature = (store: Store, customer: Customer) => {
  const account = accountOf(store, customer.id);
  if (!account || !isApproved(account)) return refuse('account_not_approved');
  if (account.signedAt) refuse('contract_already_signed');
  const to = phoneForCodes(store, customer);
  const digits = randomDigits(CODE_LENGTH);
  account.code = { digits, expiresAt: store.clock.now() + CODE_LIFE };
  return sendCodeMessage(store, to, {
    code: digits,
    what: [
      `mã ký hợp đồng mở tài khoản tại ${PARTNER.name}`,
      `your code to sign the contract with ${PARTNER.name}`,
    ],
    language: languageOf(store, customer.id),
    firm: PARTNER.name,
  });
};

export const sign = (store: Store, customer: Customer, typed: string) => {
  const account = accountOf(store, customer.id);
  const { digits = '', expiresAt = 0 } = account?.code ?? {};
  if (!account || !digits || expiresAt <= store.clock.now()) return refuse('invalid_otp');
  if (!guess(store, `signature of ${account.id}`, () => sameText(typed, digits))) refuse('invalid_otp');
  delete account.code;
  change(store, account, { signedAt: store.clock.now() });
  steps.store(store, customer, { code: 'SIGN_CONTRACT' });
  return notify(store, customer.id, 'fund_account_opened', {
    name: PARTNER.name,
    link: 'mf-account',
  });
};

/** Whoever trades there has an account that is approved and signed. */
export const openAccountOf = (store: Store, customer: Customer) => {
  const account = accountOf(store, customer.id);
  return account?.signedAt && isApproved(account) ? account : refuse('account_not_open');
};
