// Limit orders at the broker: what they have to know of the stock and of the account, and the exchange's rules.
import { useMemo } from 'react';
import { useLazyWSQuery, wsGraphql } from '../graphql';
import { t, type TextKey } from '../texts';
import { readStateOf } from '../utils/readState';
import { useLiveState } from '../utils/useLiveState';
import { convertText2Number, formatStockPrice, removeRedundantDecimal } from './numbers';
import { getStockStatsMap, type StockStatsMap } from './stocks';

const GET_STOCK_INFO = wsGraphql(`
  query GetStockDetails($stock_code: String!) {
    get_stock_details(input: { stock_code: $stock_code }) {
      id
      logo
      code
      name
      price_data { latest_price change percentage_change }
      stats { docs { itemCode value } }
    }
  }
`);

const GET_WS_ACCOUNT_BP = wsGraphql(`
  query get_stock_account($input: GetStockTradingAccountInput) {
    get_stock_trading_account(input: $input) { id buying_power trading_account_number }
  }
`);

/** The three best levels of a side, each with its volume. */
const levelsOf = (stats: StockStatsMap, side: 'Bid' | 'Offer') =>
  [1, 2, 3].map((level) => [stats[`Best${level}${side}`], stats[`Best${level}${side}Vol`]]);

/** A stock's prices of the day, and what others bid and ask. */
export const useStockInfo = () => {
  const [getStockInfo, { data, loading }] = useLazyWSQuery(GET_STOCK_INFO);
  const stock = data?.get_stock_details ?? undefined;
  const docs = stock?.stats?.docs;
  const stockStatsMap = useMemo(() => getStockStatsMap(docs), [docs]);
  const matchChartData = useMemo(
    () => ({ buy: levelsOf(stockStatsMap, 'Bid'), sell: levelsOf(stockStatsMap, 'Offer') }),
    [stockStatsMap],
  );
  const latestPrice = stock?.price_data?.latest_price || 0;
  return {
    stock,
    latestPrice,
    stockStatsMap,
    matchChartData,
    state: readStateOf(stock, loading),
    getStockInfo,
  };
};

/** The money for buying at the broker. */
export const useWSAccountBP = () => {
  const [getWSAccountBP, { data, loading }] = useLazyWSQuery(GET_WS_ACCOUNT_BP, {
    variables: { input: { c_holding: true, s_holding: true } },
  });
  const account = data?.get_stock_trading_account;
  return {
    wsAccountId: account?.id ?? undefined,
    wsAccountBP: account?.buying_power ?? undefined,
    state: readStateOf(data, loading),
    getWSAccountBP,
  };
};

const LEAST_SHARES = 100;
const MOST_SHARES = 500_000;

/** Prices come in steps, which grow with the price. */
const STEPS: { below: number; step: number; error: TextKey }[] = [
  { below: 10_000, step: 10, error: 'stock.ws_buy.error_order_less_than_10_must_be_divisible_by_001' },
  { below: 50_000, step: 50, error: 'stock.ws_buy.error_order_from_10_to_4995_must_be_divisible_by_005' },
  { below: Infinity, step: 100, error: 'stock.ws_buy.error_order_from_50_and_more_must_be_divisible_by_01' },
];

interface LimitOrder {
  /** In dong. */
  price: number;
  quantity: number;
  buyingPower: number;
  floor: number;
  ceiling: number;
}

const OUT_OF_RANGE = 'stock.ws_buy.error_price_must_be_less_than_ceiling_price_and_gather_than_floor_price';

/** The first rule that a limit order breaks. */
export const checkLimitOrder = ({ price, quantity, buyingPower, floor, ceiling }: LimitOrder) => {
  const ofPrice = STEPS.find(({ below }) => price < below)!;
  const rules: [isBroken: boolean, key: TextKey][] = [
    [!(quantity > 0), 'stock.ws_buy.error_empty_shares_amount'],
    [!(price > 0), 'stock.ws_buy.error_empty_price'],
    [quantity < LEAST_SHARES, 'stock.ws_buy.error_min_shares_amount'],
    [quantity > MOST_SHARES, 'stock.ws_buy.error_max_shares_amount'],
    [quantity % LEAST_SHARES !== 0, 'stock.ws_buy.error_amount_must_be_divisible_by_100'],
    [price < floor || price > ceiling, OUT_OF_RANGE],
    [price % ofPrice.step !== 0, ofPrice.error],
    [price * quantity > buyingPower, 'stock.ws_buy.error_no_enough_buying_power'],
  ];
  return rules.find(([isBroken]) => isBroken)?.[1];
};

/** A price as it is typed, in thousands of dong. */
const toDong = (text: string) => Math.round(convertText2Number(text) * 1000);

/** What a customer types into a limit order: each text is taken, or turned down with a word why. */
export const useUserInput = ({ FloorPrice: floor, CeilingPrice: ceiling }: StockStatsMap) => {
  const { drawn, live, change } = useLiveState({ buyPrice: '0', qty: '0', error: '' });
  const mirror = (field: keyof typeof drawn) => ({
    get current() {
      return live.current[field];
    },
  });
  const complain = (key: TextKey) =>
    change({
      error: t(key, { floorPrice: formatStockPrice(floor), ceilingPrice: formatStockPrice(ceiling) }),
    });

  const handleChangePrice = (text: string) => {
    // As long as nobody knows the day's prices, any can be typed: the order itself is judged by them.
    if (ceiling !== undefined && toDong(text) > ceiling) complain(OUT_OF_RANGE);
    else change({ buyPrice: removeRedundantDecimal(text, 2), error: '' });
  };
  const handleChangeQty = (text: string) => {
    if (convertText2Number(text) > MOST_SHARES) complain('stock.ws_buy.error_max_shares_amount');
    else change({ qty: text, error: '' });
  };
  const validateInput = (buyingPower?: number) => {
    const price = toDong(live.current.buyPrice);
    const quantity = convertText2Number(live.current.qty);
    const isKnown = floor !== undefined && ceiling !== undefined && buyingPower !== undefined;
    const broken = isKnown
      ? checkLimitOrder({ price, quantity, buyingPower, floor, ceiling })
      : 'stock.ws_buy.not_loaded';
    if (broken) complain(broken);
    else change({ error: '' });
    return !broken;
  };

  const stockPrice = toDong(drawn.buyPrice);
  const stockQuantity = convertText2Number(drawn.qty);
  return {
    ...drawn,
    stockPrice,
    stockQuantity,
    estimateAmount: stockPrice * stockQuantity || 0,
    /** What stands right after a change, before it is drawn. */
    priceRef: mirror('buyPrice'),
    qtyRef: mirror('qty'),
    errorRef: mirror('error'),
    handleChangePrice,
    handleChangeQty,
    validateInput,
  };
};
