// Accounts are opened, and money comes into them.
import type { AwaitedTransfer } from '../../bank/transfers.ts';
import type { Customer } from '../../frame/customer.ts';
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { move, OUTSIDE } from '../../ledger/ledger.ts';
import { notify } from '../../notifications/notify.ts';
import {
  accountId,
  accountOf,
  accounts,
  stateOf,
  type AccountKind,
  type CashMovement,
  type StockAccount,
} from './records.ts';

/** Where customers without an account number of their own transfer to. */
export const COLLECTION_ACCOUNT = '1023456789';

const clientNumbers = defineState('stocks.client-numbers', () => new Map<number, string>());
const depositNumbers = defineState('stocks.deposit-numbers', () => new Map<number, string>());

/**
 * What stands for a customer in numbers: the phone's last digits, if nobody has had them. It stays theirs when the phone
 * number goes to somebody else, who would be given their money otherwise.
 */
const digitsFor = (owners: Map<number, string>, { id, uid, phone }: Customer, length: number) => {
  let number = Number((phone ?? uid).replace(/\D/g, '').slice(-length));
  for (const [known, owner] of owners) if (owner === id) number = known;
  while ((owners.get(number) ?? id) !== id) number = (number + 1) % 10 ** length;
  owners.set(number, id);
  return String(number).padStart(length, '0');
};

/** In account numbers at other firms. */
const clientNumberOf = (store: Store, customer: Customer) => digitsFor(clientNumbers(store), customer, 6);
/** In what leads money into the own account. */
const depositNumberOf = (store: Store, customer: Customer) => digitsFor(depositNumbers(store), customer, 9);

const NUMBERS: Record<AccountKind, (store: Store, customer: Customer) => string> = {
  own: (store, customer) => `FRS${depositNumberOf(store, customer)}`,
  broker: (store, customer) => `006C${clientNumberOf(store, customer)}`,
  normal: (store, customer) => `088C${clientNumberOf(store, customer)}NM`,
  margin: (store, customer) => `088C${clientNumberOf(store, customer)}MG`,
};

export const accountNumberOf = (store: Store, customer: Customer, kind: AccountKind) =>
  NUMBERS[kind](store, customer);

/** Opens an account at once; whoever has one keeps it. */
export const openAccount = (
  store: Store,
  customer: Customer,
  kind: AccountKind,
  at = store.clock.now(),
): StockAccount => {
  const known = accountOf(store, customer, kind);
  if (known) return known;
  const account: StockAccount = {
    id: accountId(customer.id, kind),
    kind,
    customerId: customer.id,
    number: accountNumberOf(store, customer, kind),
    openedAt: at,
    changedAt: at,
    holdings: [],
  };
  stateOf(store).accounts.set(account.id, account);
  return account;
};

export const ownAccount = (store: Store, customer: Customer) =>
  accountOf(store, customer, 'own') ?? refuse('frs_account_not_found');

/** What a transfer into the own account has to say. */
export const depositMessage = (store: Store, customer: Customer) =>
  `MVLCP${depositNumberOf(store, customer)}`;

/** Banks give identified customers a number of their own. */
export const virtualAccountOf = (store: Store, customer: Customer) =>
  customer.kyc?.status === 'approved'
    ? {
        account_id: `virtual-${customer.id}`,
        account_number: `9688${depositNumberOf(store, customer)}`,
        name: customer.kyc.full_name,
        status: 'active',
      }
    : null;

type Movement = Pick<CashMovement, 'type' | 'amount' | 'message' | 'fee' | 'receiver' | 'loan'> & {
  at?: number;
  status?: CashMovement['status'];
};

/** Writes into an account's history what whoever calls it has done with the money. */
export const recordCash = (
  store: Store,
  account: StockAccount,
  { at = store.clock.now(), status = 'SUCCESS', ...rest }: Movement,
) => {
  const { cash } = stateOf(store);
  account.changedAt = at;
  const movement: CashMovement = {
    id: `stock-cash-${cash.length + 1}`,
    accountId: account.id,
    status,
    createdAt: at,
    updatedAt: at,
    ...rest,
  };
  cash.push(movement);
  return movement;
};

/** What the customer reads of a movement. */
export const cashCode = (id: string) => `MVLTCP${id.replace(/\D/g, '').padStart(6, '0')}`;

/** Money comes into an account from outside, or leaves it, and its history tells so. */
export const moveCash = (store: Store, account: StockAccount, movement: Movement) => {
  const { type, amount, message, at } = movement;
  const own = accounts.cash(account.id);
  const [from, to] = type === 'DEPOSIT' ? [OUTSIDE, own] : [own, OUTSIDE];
  move(store, { from, to, amount, memo: message, at });
  return recordCash(store, account, movement);
};

/** Customers decide themselves when and how much they send. */
export const awaitedDeposits = (store: Store): AwaitedTransfer[] =>
  [...stateOf(store).accounts.values()]
    .filter(({ kind }) => kind === 'own')
    .flatMap((account): AwaitedTransfer[] => {
      const customer = store.customers.get(account.customerId);
      if (!customer) return [];
      const receive = ({ amount, content }: { amount: number; content: string }) => {
        moveCash(store, account, { type: 'DEPOSIT', amount, message: content });
        notify(store, customer.id, 'stock_deposit', { amount, link: 'stock-portfolio/FRS' });
      };
      const virtual = virtualAccountOf(store, customer);
      const to = { id: account.id, customerId: customer.id, amount: null, receive };
      return [
        { ...to, accountNumbers: [COLLECTION_ACCOUNT], content: depositMessage(store, customer) },
        ...(virtual ? [{ ...to, accountNumbers: [virtual.account_number], content: null }] : []),
      ];
    });
