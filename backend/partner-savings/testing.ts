// For tests of what comes after the opening of an account.
import type { Backend } from '../index.ts';
import { openContract } from './contracts.ts';
import { DECISION, openAccount } from './opening.ts';
import { isWithinWorkingTime } from './partner.ts';

type Running = Pick<Backend, 'store' | 'control'>;

const customerOf = ({ store }: Running, id: string) => {
  const customer = store.customers.get(id);
  if (!customer) throw new Error(`no customer ${id}`);
  return customer;
};

const HALF_AN_HOUR = 30 * 60_000;

/**
 * The partner takes withdrawals for half an hour, whatever the hour at which a test runs. Call it before the sign-in, which
 * would be too long ago by then.
 */
export const waitForWorkingTime = ({ store, control }: Running) => {
  const isOpen = (later: number) => isWithinWorkingTime(store, store.clock.now() + later);
  while (!isOpen(0) || !isOpen(HALF_AN_HOUR)) control.clock.advance({ minutes: 30 });
};

/** Gives a verified customer an approved account; answers where its transfers go. */
export const approveAccount = (backend: Running, customerId: string) => {
  waitForWorkingTime(backend);
  const account = openAccount(backend.store, customerOf(backend, customerId));
  account.confirmedAt = backend.store.clock.now();
  backend.control.clock.advance({ seconds: DECISION });
  return account.number;
};

/** Opens a contract that is paid and approved, and from which money can be taken. */
export const saveAtPartner = (
  backend: Running,
  customerId: string,
  product_id: string,
  amount: number,
  promotion_code?: string,
) => {
  const wish = { product_id, amount, promotion_code, payment_method: 'BANK_TRANSFER' } as const;
  const contract = openContract(backend.store, customerOf(backend, customerId), wish);
  backend.control.clock.advance({ minutes: 1 });
  backend.control.clock.advance({ seconds: DECISION });
  return contract;
};
