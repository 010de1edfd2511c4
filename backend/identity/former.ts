// Who deletes an account and comes back is no new customer. A hash of the card's number stays behind, and leads to what
// its holder was given.
import { createHmac } from 'node:crypto';
import type { Customer } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';

/** The accounts that have ended, by card. */
const endedOf = defineState('identity.former', () => new Map<string, string[]>());

/** Card numbers are soon tried: without the key nobody finds the one behind a hash. */
const cardOf = (store: Store, { kyc }: Pick<Customer, 'kyc'>) =>
  kyc?.status === 'approved' && kyc.document_number
    ? createHmac('sha256', store.settings.formerCardsKey).update(kyc.document_number).digest('base64url')
    : undefined;

/** Call it before an account that ends forgets whose it was. */
export const rememberCard = (store: Store, customer: Customer) => {
  const card = cardOf(store, customer);
  if (card) endedOf(store).set(card, [...(endedOf(store).get(card) ?? []), customer.id]);
};

/** The earlier accounts of a customer who is verified with the same card. */
export const formerAccounts = (store: Store, customerId: string) => {
  const customer = endedOf(store).size > 0 && store.customers.get(customerId);
  const card = customer && cardOf(store, customer);
  return (card && endedOf(store).get(card)) || [];
};

/** A customer's account, and the earlier ones: what is given once goes by all of them. */
export const accountsOfHolder = (store: Store, customerId: string) => [
  customerId,
  ...formerAccounts(store, customerId),
];
