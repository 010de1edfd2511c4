// An order in words, before the PIN: what is known of it depends on the market's phase.
import { DECIMAL_NUMBER } from '@/core/constants/stock';
import {
  formatDong,
  formatStockPrice,
  formatStockQuantity,
  type TradingTime,
  withPriceUnit,
  withShareUnit,
} from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { sizeOf, type OrderParams } from './order';

type Side = OrderParams['orderType'];
type Entry = OrderParams['type'];

/** In an auction the price is open: a number of shares is sure, their value isn't. */
const isCountedInShares = (side: Side, entry: Entry, isAuction: boolean) =>
  isAuction && (side === 'Sell' || entry === 'quantity');

const inShares = (quantity: number) => withShareUnit(formatStockQuantity(quantity, true, DECIMAL_NUMBER));

/**
 * Picks one of four keys. A buy by quantity in an auction gives temporary_buying_amount, where
 * amount means the number of shares; outside an auction it gives temporary_buying_value.
 */
const useScreenTitle = (side: Side, entry: Entry, isAuction: boolean) => {
  const { t } = useTranslation();
  const what = isCountedInShares(side, entry, isAuction) ? 'amount' : 'value';
  return {
    screenTitle: t(`stock.frs_confirm.temporary_${side === 'Buy' ? 'buying' : 'selling'}_${what}`),
  };
};

/**
 * Has to count in the same unit as the title above, so both ask isCountedInShares. An entry of
 * 500,000 dong with an estimate of 20 shares shows the dong, but a sale in an auction shows the 20
 * shares.
 */
const useTitleValue = (value: number, estimate: number, side: Side, type: Entry, isAuction: boolean) => {
  const { quantity, amount } = sizeOf({ type, value, estimate });
  const titleValue = isCountedInShares(side, type, isAuction) ? inShares(quantity) : formatDong(amount);
  return { quantity, amount, titleValue };
};

interface Content {
  amount: number;
  /**
   * What the reward pays of the order, in dong; the rest comes from the buying power.
   */
  reward: number;
  isGtc: boolean;
  isAuction: boolean;
  side: Side;
  type: Entry;
  quantity: number;
  marketStatus: string;
  price: number;
}

const useContentTable = ({ amount, reward, isGtc, isAuction, ...order }: Content) => {
  const { t } = useTranslation();
  // Never below zero: 120,000 with a reward of 50,000 leaves 70,000, while 30,000 leaves 0, which
  // is then shown without a minus sign.
  const fromCash = Math.max(0, amount - reward);
  // Someone who buys for an amount in an auction can't know the number of shares yet, so it stays
  // open.
  const isOpen = isAuction && order.side === 'Buy' && order.type === 'amount';
  // In these two sessions the session's name stands where the price would.
  const isNamed = order.marketStatus === 'ATO' || order.marketStatus === 'ATC';
  return {
    priceLabel: t(isGtc ? 'stock.frs_confirm.latest_market_price' : 'stock.frs_confirm.market_price'),
    marketValue: isNamed ? order.marketStatus : withPriceUnit(formatStockPrice(order.price)),
    volumnValue: isOpen ? '--' : inShares(order.quantity),
    minusFromReward: isAuction ? '--' : `-${formatDong(reward)}`,
    minusFromBPStr: isAuction ? '--' : `${fromCash ? '-' : ''}${formatDong(fromCash)}`,
  };
};

/**
 * A phase without a text is listed as undefined, so a new TradingTime has to be given an entry
 * before it can be looked up here.
 */
const WARNINGS = {
  'in-hour': 'stock.frs_confirm.warning_mp',
  'ato-hour': 'stock.frs_confirm.warning_atoatc',
  'atc-hour': 'stock.frs_confirm.warning_atoatc',
  'gtc-hour': 'stock.frs_confirm.warning_gtc',
  'out-of-trading': undefined,
} as const;

/**
 * Buy and sell share the texts except in gtc-hour, where a sale has one of its own.
 */
const useWarningDescription = (time: TradingTime, side: Side) => {
  const { t } = useTranslation();
  const key = WARNINGS[time];
  if (!key) return { warningDescription: '' };
  if (side === 'Buy') return { warningDescription: t(key) };
  return {
    warningDescription: t(
      key === 'stock.frs_confirm.warning_gtc' ? 'stock.frs_confirm.warning_gtc_sell' : key,
    ),
  };
};

export const frsConfirmOrderLogic = {
  useScreenTitle,
  useTitleValue,
  useContentTable,
  useWarningDescription,
};
