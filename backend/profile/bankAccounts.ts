// The bank account that a customer's money is paid to. The bank tells whose account a number is.
import { BankKey, Banks, VietQRStatus } from 'vietnam-qr-pay';
import type { BankInfo, Customer } from '../frame/customer.ts';
import { refuse } from '../frame/errors.ts';
import { hasActed } from '../frame/outside.ts';
import { defineState, type Store } from '../frame/store.ts';
import { endOf, warnOwner } from '../identity/warnings.ts';

export interface BankAccount {
  account_number?: string | null;
  account_owner?: string | null;
  bank_name?: string | null;
  bank_branch?: string | null;
  bank_city?: string | null;
  /** The bank's national number. */
  bank_transfer_code?: string | null;
}

type Reason = 'account_holder_name_invalid' | 'unsupported' | 'limitBreak' | 'duplicate' | 'verifyFail';

interface Refusal {
  reason: Reason;
  /** Whose account it is, when it is not the customer's. */
  account_holder_name?: string | null;
}

/** What a bank says of these numbers, whoever names them: for tests. */
const REFUSED_NUMBERS: Record<string, Refusal> = {
  '1000000001': { reason: 'account_holder_name_invalid', account_holder_name: 'NGUYEN VAN BINH' },
  '1000000002': { reason: 'duplicate' },
  '1000000003': { reason: 'limitBreak' },
  '1000000004': { reason: 'verifyFail' },
};

const ACCOUNT_NUMBER = /^[A-Z0-9]{6,20}$/;

/** Whether any bank has an account of this number, and pays into it. */
export const isAccountNumber = (number: string) => ACCOUNT_NUMBER.test(number) && !REFUSED_NUMBERS[number];

const reachable = new Set(
  Banks.filter(({ vietQRStatus }) => vietQRStatus === VietQRStatus.TRANSFER_SUPPORTED).map(({ bin }) => bin),
);

/** These stand in the list under their new names, too. */
const RENAMED = [BankKey.LIENVIETPOST_BANK, BankKey.OCEANBANK, BankKey.DONG_A_BANK];

export const bankWith = (code: string | null | undefined) =>
  Banks.find(({ key, bin }) => bin && bin === code && !RENAMED.includes(key));

/** The code tells which bank it is. It stands there with its own name, whatever was sent beside the code. */
const atItsBank = (account: BankAccount): BankAccount | undefined => {
  const bank = bankWith(account.bank_transfer_code);
  return bank && { ...account, bank_name: bank.shortName };
};

/** A name as banks print it: in capitals, without accents. */
const printed = (name?: string | null) =>
  (name ?? '')
    .normalize('NFD')
    .replace(/\p{M}/gu, '')
    .replace(/[Đđ]/g, 'D')
    .toUpperCase()
    .split(/\s+/)
    .filter(Boolean)
    .join(' ');

const numberOf = ({ account_number }: BankAccount) => (account_number ?? '').replace(/\s/g, '').toUpperCase();

const isTaken = (store: Store, customer: Customer, account: BankAccount) =>
  [...store.customers.values()].some(
    ({ id, bank_info: bank }) =>
      id !== customer.id &&
      bank?.bank_name === account.bank_name &&
      bank?.account_number === numberOf(account),
  );

/** Why the bank or this company does not take the account; undefined when they do. */
const findRefusal = (
  store: Store,
  customer: Customer,
  account: BankAccount,
  name = customer.kyc?.full_name,
): Refusal | undefined => {
  const known = REFUSED_NUMBERS[numberOf(account)];
  if (known) return known;
  if (!ACCOUNT_NUMBER.test(numberOf(account))) return { reason: 'verifyFail' };
  if (isTaken(store, customer, account)) return { reason: 'duplicate' };
  const holder = printed(name);
  if (printed(account.account_owner) === holder) return undefined;
  return { reason: 'account_holder_name_invalid', account_holder_name: holder };
};

const askedOf = defineState('profile.bankChecks', () => new Map<string, number>());

/** The bank answers at once, unless a test holds it back. */
const hasBankAnswered = (store: Store, since: number) => hasActed(store, 'bankChecks', since, 0);

const keep = (
  store: Store,
  customer: Customer,
  account: BankAccount,
  states: Pick<BankInfo, 'bank_support' | 'verified'>,
) => {
  const { bank_info: before } = customer;
  const bank_name = account.bank_name ?? '';
  const number = numberOf(account);
  if (before && (before.account_number !== number || before.bank_name !== bank_name))
    warnOwner(store, customer, {
      vi: `tài khoản ngân hàng nhận tiền của bạn vừa đổi thành ${endOf(number)} tại ${bank_name}`,
      en: `your money is now paid to the bank account ${endOf(number)} at ${bank_name}`,
    });
  customer.bank_info = {
    bank_name,
    bank_city: account.bank_city ?? null,
    bank_branch: account.bank_branch ?? null,
    account_number: number,
    account_owner: account.account_owner ?? '',
    ...states,
  };
  return { refusal: null, account_holder_name: null, ...states };
};

const isVerified = ({ kyc }: Customer) => kyc?.status === 'approved';

const refused = ({ reason, account_holder_name = null }: Refusal) => ({
  refusal: reason,
  account_holder_name,
  bank_support: null,
  verified: null,
});

/** Keeps the customer's new account, or tells why not. One at a bank that gets no payouts has to be insisted on. */
export const updateBankAccount = (
  store: Store,
  customer: Customer,
  sent: BankAccount,
  acceptsUnsupported: boolean,
) => {
  if (!isVerified(customer)) refuse('kyc_required');
  const account = atItsBank(sent);
  if (!account) return refused({ reason: 'unsupported' });
  const isReachable = reachable.has(account.bank_transfer_code ?? '');
  if (!isReachable && !acceptsUnsupported) return refused({ reason: 'unsupported' });
  // Partners pay to such a bank, too: nobody else's account is kept.
  const refusal = findRefusal(store, customer, account);
  if (refusal) return refused(refusal);
  if (!isReachable) return keep(store, customer, account, { bank_support: false, verified: false });
  const now = store.clock.now();
  const verified = hasBankAnswered(store, now);
  if (!verified) askedOf(store).set(customer.id, now);
  return keep(store, customer, account, { bank_support: true, verified });
};

/** The name that a customer has proved to have, if they have. */
export const provenName = (customer: Customer) =>
  isVerified(customer) ? customer.kyc?.full_name : undefined;

/** Whether this account of somebody with a proven name is theirs, and can be paid to. */
export const isConfirmedAccount = (
  store: Store,
  customer: Customer,
  sent: BankAccount,
  name = provenName(customer),
) => {
  const account = atItsBank(sent);
  return (
    !!name &&
    !!account &&
    reachable.has(account.bank_transfer_code ?? '') &&
    !findRefusal(store, customer, account, name)
  );
};

/** Banks that took their time confirm the accounts they were asked about. */
export const confirmAccounts = (store: Store) => {
  for (const [customerId, since] of askedOf(store)) {
    if (!hasBankAnswered(store, since)) continue;
    askedOf(store).delete(customerId);
    const bank = store.customers.get(customerId)?.bank_info;
    if (bank?.bank_support) bank.verified = true;
  }
};
