// The customer's main account at the securities firm: from the application to the link with the app.
import type { Customer } from '../../frame/customer.ts';
import { hasActed } from '../../frame/outside.ts';
import { defineState, type Store } from '../../frame/store.ts';
import { hasLeft } from '../../identity/accounts.ts';
import { notify } from '../../notifications/notify.ts';
import { accountNumberOf, openAccount } from '../trading/accounts.ts';
import { renewLogin } from '../trading/partnerLogins.ts';
import { accountOf } from '../trading/records.ts';

interface MainAccount {
  customerId: string;
  status: 'NEW' | 'PENDING_REVIEW' | 'ACCOUNT_OPENED' | 'APPROVED' | 'REJECTED';
  startedAt: number;
  changedAt: number;
  /** How many steps of the application the customer has passed. */
  step: number;
  /** When the customer has signed the application. */
  signedAt?: number;
  boundBy?: 'LOGIN' | 'OTP';
  /** Opened before the app has asked: its customer may have left. */
  isUntold?: boolean;
}

const stateOf = defineState('partner-pages.main-accounts', () => ({
  /** By customer. */
  accounts: new Map<string, MainAccount>(),
  /** Whom the firm doesn't want, by customer: for tests. */
  refused: new Set<string>(),
}));

export const refuseCustomer = (store: Store, customerId: string) =>
  void stateOf(store).refused.add(customerId);

/** Whoever has a sub-account has linked it. */
export const mainAccountOf = (store: Store, customer: Customer): MainAccount | undefined => {
  const known = stateOf(store).accounts.get(customer.id);
  const opened = accountOf(store, customer, 'normal') ?? accountOf(store, customer, 'margin');
  if (!opened) return known;
  const { openedAt: startedAt, changedAt } = opened;
  return { customerId: customer.id, startedAt, changedAt, step: 3, ...known, status: 'APPROVED' };
};

/** The number of a customer's main account, once the firm has opened it. */
export const custodyCodeOf = (store: Store, customer: Customer) => {
  const status = mainAccountOf(store, customer)?.status;
  const hasCode = status === 'ACCOUNT_OPENED' || status === 'APPROVED';
  return hasCode ? accountNumberOf(store, customer, 'normal').slice(0, -2) : null;
};

const change = (store: Store, account: MainAccount, changes: Partial<MainAccount>) =>
  Object.assign(account, changes, { changedAt: store.clock.now() });

/** Begins an application, or goes on with the one that was begun. */
export const apply = (store: Store, { id: customerId }: Customer, restart: boolean) => {
  const { accounts } = stateOf(store);
  const known = accounts.get(customerId);
  if (known && !restart) return known;
  const now = store.clock.now();
  const account: MainAccount = { customerId, status: 'NEW', startedAt: now, changedAt: now, step: 0 };
  accounts.set(customerId, account);
  return account;
};

/** An application that the customer can still change. */
export const openApplicationOf = (store: Store, { id }: Customer) => {
  const account = stateOf(store).accounts.get(id);
  return account?.status === 'NEW' && account.signedAt === undefined ? account : undefined;
};

export const passStep = (store: Store, account: MainAccount, step: number) =>
  change(store, account, { step: Math.max(step, account.step) });

export const signApplication = (store: Store, account: MainAccount) =>
  change(store, account, { signedAt: store.clock.now() });

/** The app shows from now on that the firm is deciding, unless it has decided already. */
export const awaitDecision = (store: Store, customer: Customer) => {
  const account = stateOf(store).accounts.get(customer.id);
  if (account?.status === 'NEW' && account.signedAt !== undefined)
    change(store, account, { status: 'PENDING_REVIEW' });
  if (account) delete account.isUntold;
  return mainAccountOf(store, customer);
};

const tell = (store: Store, { customerId }: MainAccount, news: 'securities_opened' | 'securities_refused') =>
  notify(store, customerId, news, { link: 'stock-portfolio/RODIZO' });

/** So long after the decision, in ms, the app of a customer who has stayed has asked for it. */
const STAYS = 10_000;

/** The firm decides on what was signed, within two seconds, for whoever is still here. */
export const decide = (store: Store) => {
  const { accounts, refused } = stateOf(store);
  for (const account of accounts.values()) {
    const { customerId, status, signedAt } = account;
    if (account.isUntold && store.clock.now() - account.changedAt >= STAYS) {
      delete account.isUntold;
      tell(store, account, 'securities_opened');
    }
    const isWaiting = signedAt !== undefined && (status === 'NEW' || status === 'PENDING_REVIEW');
    if (!isWaiting || !hasActed(store, 'securities partner', signedAt, 2)) continue;
    if (hasLeft(store, customerId)) continue;
    const isOpened = !refused.has(customerId);
    change(store, account, { status: isOpened ? 'ACCOUNT_OPENED' : 'REJECTED' });
    // Whoever is still looking sees it.
    if (status === 'NEW' && isOpened) account.isUntold = true;
    else tell(store, account, isOpened ? 'securities_opened' : 'securities_refused');
  }
};

/** The customer has proved to be the account's owner: the app may use it from now on. */
export const logIn = (store: Store, customer: Customer, boundBy: 'LOGIN' | 'OTP') => {
  renewLogin(store, customer.id);
  const account = stateOf(store).accounts.get(customer.id);
  if (account?.status !== 'ACCOUNT_OPENED') return;
  openAccount(store, customer, 'normal');
  delete account.isUntold;
  change(store, account, { status: 'APPROVED', boundBy });
};
