import {
  convertText2Number,
  formatAmount,
  formatStockPrice,
  removeRedundantDecimal,
  type StockStatsMap,
} from '@/core/stock';
import { t, type TextKey } from '@/core/texts';
import { useLiveState } from '@/core/utils';
import { checkLimitOrder, MOST_SHARES, OUT_OF_RANGE, TOO_MANY_TO_SELL, type Side } from './limitOrders';

/** A price as it is typed, in thousands of dong. */
const toDong = (text: string) => Math.round(convertText2Number(text) * 1000);

/**
 * What a customer types into a limit order: each text is taken, or turned down with a word why. `means` is the money for
 * buying, or the shares that can be sold. What isn't known yet turns nothing down: the order itself is judged by it.
 */
export const useUserInput = (side: Side, stats: StockStatsMap, means: number | undefined) => {
  const { FloorPrice: floor, CeilingPrice: ceiling } = stats;
  const { drawn, live, change } = useLiveState({ price: '0', qty: '0', error: '' });
  const mirror = (field: keyof typeof drawn) => ({
    get current() {
      return live.current[field];
    },
  });
  const readOrder = () => ({
    price: toDong(live.current.price),
    quantity: convertText2Number(live.current.qty),
  });
  const complain = (key: TextKey) =>
    change({
      error: t(key, {
        floorPrice: formatStockPrice(floor),
        ceilingPrice: formatStockPrice(ceiling),
        needed: formatAmount(readOrder().price * readOrder().quantity),
      }),
    });

  const handleChangePrice = (text: string) => {
    if (ceiling !== undefined && toDong(text) > ceiling) complain(OUT_OF_RANGE);
    else change({ price: removeRedundantDecimal(text, 2), error: '' });
  };
  const handleChangeQty = (text: string) => {
    const quantity = convertText2Number(text);
    if (side === 'Buy' && quantity > MOST_SHARES) complain('stock.ws_buy.error_max_shares_amount');
    else if (side === 'Sell' && quantity > (means ?? Infinity)) complain(TOO_MANY_TO_SELL);
    else change({ qty: text, error: '' });
  };
  const validateInput = () => {
    const isKnown = floor !== undefined && ceiling !== undefined && means !== undefined;
    const broken = isKnown
      ? checkLimitOrder({ ...readOrder(), side, means, floor, ceiling })
      : 'stock.ws_buy.not_loaded';
    if (broken) complain(broken);
    else change({ error: '' });
    return !broken;
  };

  const stockPrice = toDong(drawn.price);
  const stockQuantity = convertText2Number(drawn.qty);
  return {
    ...drawn,
    stockPrice,
    stockQuantity,
    estimateAmount: stockPrice * stockQuantity || 0,
    /** What stands right after a change, before it is drawn. */
    priceRef: mirror('price'),
    qtyRef: mirror('qty'),
    errorRef: mirror('error'),
    handleChangePrice,
    handleChangeQty,
    validateInput,
  };
};
