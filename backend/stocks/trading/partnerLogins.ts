// The app reads a customer's accounts at the partner with a login there, which has to be renewed now and then.
import { refuse } from '../../frame/errors.ts';
import { defineState, type Store } from '../../frame/store.ts';

const LOGIN_LIFE = 90 * 24 * 60 * 60_000;
/** In the partner's own words, which the app recognises. */
const EXPIRED = 'CUSTOMER_REFRESH_TOKEN_EXPIRED';

/** When a login ends, by customer. */
const endsOf = defineState('stocks.partner-logins', () => new Map<string, number>());

export const renewLogin = (store: Store, customerId: string) =>
  void endsOf(store).set(customerId, store.clock.now() + LOGIN_LIFE);

export const endLogin = (store: Store, customerId: string) =>
  void endsOf(store).set(customerId, store.clock.now());

/** Refuses whoever has to log in again. */
export const checkLogin = (store: Store, customerId: string) => {
  if (store.clock.now() >= (endsOf(store).get(customerId) ?? Infinity)) refuse(EXPIRED);
};
