// For tests of what comes after the opening of an account.
import type { Backend } from '../index.ts';
import { recordAccount, steps } from './opening.ts';

/** Gives a verified customer an account at the fund partner whose contract is signed. */
export const openFundAccount = ({ store }: Pick<Backend, 'store'>, customerId: string) => {
  const customer = store.customers.get(customerId);
  if (!customer) throw new Error(`no customer ${customerId}`);
  recordAccount(store, customer, null).signedAt = store.clock.now();
  for (const code of steps.codes) steps.store(store, customer, { code });
};
