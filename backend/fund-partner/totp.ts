// The code that each order carries. A new one begins with each half-minute.
import { createHmac } from 'node:crypto';
import { refuse } from '../frame/errors.ts';
import { sameText } from '../frame/secrets.ts';
import type { Store } from '../frame/store.ts';
import type { Account } from './records.ts';

const LIFE = 30_000;

export const totpOf = (store: Store, { key }: Account, halvesAgo = 0) => {
  const half = Math.floor(store.clock.now() / LIFE) - halvesAgo;
  const number = createHmac('sha256', key).update(String(half)).digest().readUInt32BE();
  return String(number % 1_000_000).padStart(6, '0');
};

/** The code before counts, too: an order takes a while to arrive. */
export const checkTotp = (store: Store, account: Account, typed: string) => {
  if (![0, 1].some((halvesAgo) => sameText(typed, totpOf(store, account, halvesAgo)))) refuse('invalid_totp');
};
