import { defineDomain } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import { changeOf, setPrice } from './prices.ts';

export const stocks = defineDomain({
  controls: (store: Store) => ({
    /** A stock costs that much from now on. */
    setPrice: (price: { code: string; price: number }) => setPrice(store, price),
    /** What a stock costs now, with its change. */
    price: ({ code }: { code: string }) => changeOf(store, code),
  }),
});
