// What a customer types to buy, and whether it can go on.
import { useState } from 'react';
import { MAX_FRS_QUANTITY_ORDER, MIN_FRS_QUANTITY_ORDER } from '@/core/constants/stock';
import { useDebounced } from '@/core/hooks';
import { removeRedundantDecimal } from '@/core/stock';
import { t, type TextKey } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { convertText2Number } from '@/libs/ui';
import { useMarketPrice } from '../api/prices';

/** In dong. */
export const LEAST_VALUE = 10_000;
/**
 * The wait of the two debounced logs: typing is logged once it pauses, while a tapped suggestion
 * is logged at once.
 */
const PAUSE = 500;

/** What there is to pay with. In an auction nobody asks for it yet. */
export interface Means {
  buyingPower: number;
  /**
   * Decides both whether the reward raises the limit and which error names a shortage.
   */
  usesReward: boolean;
  /** What the reward may pay of this order. */
  reward: number;
  /**
   * Lifts the upper limit only; the least value and the least number of shares hold in an auction
   * too.
   */
  isAuction: boolean;
}

/** The first rule that is broken has the word. */
const firstBroken = (rules: readonly (readonly [isBroken: boolean, key: TextKey])[]) =>
  rules.find(([isBroken]) => isBroken)?.[1];

/**
 * Returns the key of the first broken rule, or undefined when the order may go on. With 500,000 of
 * buying power and 50,000 of reward, a value of 550,001 is refused; without the reward, 500,001
 * already is. The rule for a shortage with the reward stands before the general one, which would
 * otherwise hide it. The negated comparison also catches NaN, which is what an empty field gives.
 */
export const checkQuantity = (quantity: number, value: number, { buyingPower, ...means }: Means) => {
  const isTooMuch = !means.isAuction && value > buyingPower + (means.usesReward ? means.reward : 0);
  return firstBroken([
    [
      !(quantity >= MIN_FRS_QUANTITY_ORDER),
      'stock.frs_buy.error_stock_quantity_must_be_gather_than_min_quantity',
    ],
    [value < LEAST_VALUE, 'stock.frs_buy.error_quantity_of_temporary_matches_must_be_gather_than_10000'],
    [
      isTooMuch && means.usesReward,
      'stock.frs_buy.error_quantity_of_temporary_matches_must_be_less_than_buying_power',
    ],
    [isTooMuch, 'stock.frs_buy.error_no_enough_buying_power'],
  ]);
};

/**
 * The same limits for a typed amount, with a ceiling on the shares it comes to. NaN has to be
 * asked for first: an empty field comes to 0 shares, and the next rule would complain of the
 * quantity instead.
 */
export const checkAmount = (amount: number, quantity: number, { buyingPower, ...means }: Means) => {
  const isTooMuch = !means.isAuction && amount > buyingPower + (means.usesReward ? means.reward : 0);
  return firstBroken([
    [Number.isNaN(amount), 'stock.frs_buy.error_empty_price'],
    [
      !(quantity >= MIN_FRS_QUANTITY_ORDER),
      'stock.frs_buy.error_number_of_temporary_matches_must_be_gather_than_min_quantity',
    ],
    [
      quantity >= MAX_FRS_QUANTITY_ORDER,
      'stock.frs_buy.error_number_of_temporary_matches_must_be_less_than_100',
    ],
    [amount < LEAST_VALUE, 'stock.frs_buy.error_price_must_be_gather_than_10000'],
    [isTooMuch && means.usesReward, 'stock.frs_buy.error_price_must_be_less_than_buying_power'],
    [isTooMuch, 'stock.frs_buy.error_no_enough_balance'],
  ]);
};

/**
 * The text of one field and its error. Both forms build on it, and judge is the one place where a
 * rule's key becomes a message.
 */
const useTyped = (start: string) => {
  const [text, setText] = useState(start);
  const [error, setError] = useState('');
  /** Whether it may go on. */
  const judge = (key?: TextKey) => {
    // No key wipes the earlier error, so each judgement replaces the last one.
    setError(key ? t(key) : '');
    return !key;
  };
  return { text, setText, error, setError, judge };
};

/** A number of shares; their value follows from the latest price. */
const useHandleMakeOrderByQty = (latestPrice: number, code: string, orderKind: string) => {
  const { text: qtyStr, setText: setQtyStr, error: qtyError, setError: setQtyError, judge } = useTyped('');
  const logEvent = useLogEvent();
  const logTyped = useDebounced((quantity: number) => {
    const typed = { stock_code: code, stock_frs_quantity: quantity, stock_bidask_type: 'buy' };
    logEvent('stock_input_frs_quantity', typed);
  }, PAUSE);

  const quantityValue = convertText2Number(qtyStr);
  // NaN from an unreadable text, or from a price that isn't a number, becomes 0 and then fails the
  // least value.
  const estimateAmount = quantityValue * latestPrice || 0;

  const handleChangeQty = (text: string, isFromSuggestion: boolean) => {
    const quantity = convertText2Number(text);
    // A number that is too large never reaches the field: the return comes before setQtyStr, so
    // the former text stays, with the error beside it, and nothing is logged. NaN passes this
    // comparison, so the field can be emptied.
    if (quantity >= MAX_FRS_QUANTITY_ORDER)
      return judge('stock.frs_buy.error_number_of_shares_must_be_less_than_100');
    setQtyStr(removeRedundantDecimal(text, 2));
    if (isFromSuggestion)
      logEvent('stock_order_frs_buy_sgstqty', {
        stock_code: code,
        suggestedquantity: quantity,
        order_type: orderKind,
      });
    else logTyped(quantity);
    return judge();
  };
  // Judges the text of the current render, not one just handed to handleChangeQty; the new text
  // counts after the next render.
  const validateQtyInput = (means: Means) => judge(checkQuantity(quantityValue, estimateAmount, means));
  return {
    qtyStr,
    qtyError,
    quantityValue,
    estimateAmount,
    setQtyStr,
    setQtyError,
    handleChangeQty,
    validateQtyInput,
  };
};

/** An amount of dong; the number of shares follows from the latest price. */
const useHandleMakeOrderByAmount = (latestPrice: number, code: string, orderKind: string) => {
  const typed = useTyped('0');
  const { text: amountStr, setText: setAmountStr, error: amountError, setError: setAmountError } = typed;
  const logEvent = useLogEvent();
  const logTyped = useDebounced((amount: number) => {
    logEvent('stock_input_frs_amount', {
      stock_code: code,
      stock_frs_amount: amount,
      stock_bidask_type: 'buy',
    });
  }, PAUSE);

  // Without a price or an amount this gives 0, not Infinity or NaN. Dividing by a price of 0 would
  // give Infinity, and the limit below would then refuse any amount typed before the price is
  // known. At 25,000 a share, 500,000 comes to 20 shares.
  const sharesFor = (amount: number) => (latestPrice && amount ? amount / latestPrice : 0);
  const amountValue = convertText2Number(amountStr);
  const estimateQty = sharesFor(amountValue);

  const handleChangeAmount = (text: string, isFromSuggestion: boolean) => {
    const amount = convertText2Number(text);
    // The limit is on shares, so the largest amount moves with the price: if it were 100 shares at
    // 25,000, typing 2,500,000 would be refused and the old text kept.
    if (sharesFor(amount) >= MAX_FRS_QUANTITY_ORDER)
      return typed.judge('stock.frs_buy.error_number_of_temporary_matches_must_be_less_than_100');
    setAmountStr(text);
    if (isFromSuggestion)
      logEvent('stock_order_frs_buy_sgstamnt', {
        stock_code: code,
        suggestedamount: amount,
        order_type: orderKind,
      });
    else logTyped(amount);
    return typed.judge();
  };
  // Uses the amount and the shares of the same render, so the two belong to one price.
  const validateAmountInput = (means: Means) => typed.judge(checkAmount(amountValue, estimateQty, means));
  return {
    amountStr,
    amountValue,
    amountError,
    estimateQty,
    setAmountStr,
    setAmountError,
    handleChangeAmount,
    validateAmountInput,
  };
};

export const frsBuyInputLogic = { useMarketPrice, useHandleMakeOrderByQty, useHandleMakeOrderByAmount };
