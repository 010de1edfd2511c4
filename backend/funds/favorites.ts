// The funds that customers have marked as their favourites.
import { refuse } from '../frame/errors.ts';
import { defineState, type Store } from '../frame/store.ts';
import { findFund, type Fund } from './catalogue.ts';
import { accountsOf } from './records.ts';

/** The codes of the funds that each customer has marked, in that order. */
const marked = defineState('funds.favorites', () => new Map<string, string[]>());

/** Those that the customer has marked, then those that hold the customer's money. */
export const favoritesOf = (store: Store, customerId: string): Fund[] => {
  const held = accountsOf(store, customerId).flatMap(({ fundCode, lots }) => (lots.length ? fundCode : []));
  const codes = new Set([...(marked(store).get(customerId) ?? []), ...held]);
  return [...codes].flatMap((code) => findFund(code) ?? []);
};

export const addFavorite = (store: Store, customerId: string, fundId: string) => {
  const fund = findFund(fundId) ?? refuse('fund_not_found');
  const codes = marked(store).get(customerId) ?? [];
  if (!codes.includes(fund.code)) marked(store).set(customerId, [...codes, fund.code]);
  return fund;
};
