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

/** Gives a verified customer an approved account; answers where its transfers go. */
export const approveAccount = (backend: Running, customerId: string) => {
  const account = openAccount(backend.store, customerOf(backend, customerId));
  account.confirmedAt = backend.store.clock.now();
  backend.control.clock.advance({ seconds: DECISION });
  return account.number;
};

/** The partner takes withdrawals, whatever the hour at which a test runs. */
export const waitForWorkingTime = ({ store, control }: Running) => {
  if (!isWithinWorkingTime(store)) control.clock.advance({ hours: 1 });
};

/** Opens a contract that is paid and approved, and from which money can be taken. */
export const saveAtPartner = (backend: Running, customerId: string, product_id: string, amount: number) => {
  const wish = { product_id, amount, payment_method: 'BANK_TRANSFER' } as const;
  const contract = openContract(backend.store, customerOf(backend, customerId), wish);
  backend.control.clock.advance({ minutes: 1 });
  backend.control.clock.advance({ seconds: DECISION });
  waitForWorkingTime(backend);
  return contract;
};
