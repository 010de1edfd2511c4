// Whoever deletes an account and comes back is no new customer. A hash of the card's number stays behind, and leads to what
// its holder was given.
import { createHmac } from 'node:crypto';
import type { Customer, Kyc } from '../frame/customer.ts';
import { defineState, type Store } from '../frame/store.ts';

/** The accounts of a card's holder, by card, the earliest first. All cards that one of them had lead to the same ones. */
const holdersOf = defineState('identity.former', () => new Map<string, string[]>());

/** Card numbers are soon tried: without the key nobody finds the one behind a hash. */
const cardOf = (store: Store, { kyc }: Pick<Customer, 'kyc'>) =>
  kyc?.status === 'approved' && kyc.document_number
    ? createHmac('sha256', store.settings.formerCardsKey).update(kyc.document_number).digest('base64url')
    : undefined;

const remember = (store: Store, customerId: string, cards: string[]) => {
  const known = holdersOf(store);
  const accounts = [...new Set([...cards.flatMap((card) => known.get(card) ?? []), customerId])];
  const others = [...known].filter(([, ids]) => ids.some((id) => accounts.includes(id)));
  for (const card of [...cards, ...others.map(([card]) => card)]) known.set(card, accounts);
};

/** Call it before an account that ends forgets whose it was. */
export const rememberCard = (store: Store, customer: Customer) => {
  const card = cardOf(store, customer);
  if (card) remember(store, customer.id, [card]);
};

/** Whoever is verified with another card may come back with the first one. */
export const approveCard = (store: Store, customer: Customer, kyc: Kyc) => {
  const before = cardOf(store, customer);
  customer.kyc = kyc;
  const now = cardOf(store, customer);
  if (before && now && before !== now) remember(store, customer.id, [before, now]);
};

/** The earlier accounts of a customer who is verified with a card that they had. */
export const formerAccounts = (store: Store, customerId: string) => {
  const customer = holdersOf(store).size > 0 && store.customers.get(customerId);
  const card = customer && cardOf(store, customer);
  const accounts = (card && holdersOf(store).get(card)) || [];
  return accounts.includes(customerId) ? accounts.slice(0, accounts.indexOf(customerId)) : accounts;
};

/** A customer's account, and the earlier ones: what is given once goes by all of them. */
export const accountsOfHolder = (store: Store, customerId: string) => [
  customerId,
  ...formerAccounts(store, customerId),
];
