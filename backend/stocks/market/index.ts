import { defineDomain } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import { dateLists } from './categories.ts';
import { maintenance, type Maintenance } from './maintenance.ts';
import { changeOf, setPrice } from './prices.ts';
import { REPORTS, serveReport } from './reports.ts';
import { frsStock, stock, wsStock } from './resolvers.ts';

export const stocks = defineDomain({
  resolvers: { 'ws-stock': wsStock, stock, 'frs-stock': frsStock },
  routes: { [REPORTS]: serveReport },
  catchUp: dateLists,
  controls: (store: Store) => ({
    /** A stock costs that much from now on. */
    setPrice: (price: { code: string; price: number }) => setPrice(store, price),
    /** What a stock costs now, with its change. */
    price: ({ code }: { code: string }) => changeOf(store, code),
    /** Closes or opens what can be under maintenance. */
    maintain: (parts: Partial<Maintenance>) => void Object.assign(maintenance(store), parts),
  }),
});
