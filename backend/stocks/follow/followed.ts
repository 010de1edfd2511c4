import type { Store } from '../../frame/store.ts';
import { findStockById } from '../market/stocks.ts';
import { accountOf } from '../trading/records.ts';
import { alertsOf } from './alerts.ts';
import { watchListsOf } from './watchLists.ts';

const ACCOUNTS = ['own', 'broker', 'normal', 'margin'] as const;

/** The codes of the stocks that a customer holds, watches or wants to hear of. */
export const followedCodes = (store: Store, customerId: string) => {
  const watched = watchListsOf(store, customerId).flatMap(({ stockIds }) => stockIds);
  return new Set([
    ...ACCOUNTS.flatMap((kind) => accountOf(store, { id: customerId }, kind)?.holdings ?? []).map(
      ({ code }) => code,
    ),
    ...alertsOf(store, customerId).map(({ code }) => code),
    ...watched.flatMap((id) => findStockById(id)?.code ?? []),
  ]);
};
