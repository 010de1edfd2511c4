/*
 * Follows a placed group order until it has ended and shows its state, sums and stocks. Updates
 * from the socket and records read from the server both pass through one function, which merges
 * the rows and replaces the sums. The result is derived from the rows on each render, and from it
 * follow the titles, the facts and the decision to go on asking. A counter of socket messages
 * keeps a slow read from overwriting fresher news.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { LABEL_DEFAULT_VALUE, STOrderStatus } from '@/core/constants/stock';
import { useLazyStockSubcription } from '@/core/graphql';
import { useWhile } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { formatDong } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { formatLastDay } from '@/core/utils';
import { STStockTable } from '@/libs/ui';
import { readGroupOrder, SUBSCRIPTION_THEME_ORDER_STATUS, type GroupOrderUpdate } from '../api/orders';
import type { Fact } from '../components/OrderFacts';
import { ThemeResult } from '../components/ThemeResult';
import { mergeOrders, plannedRows, resultOf, type OrderRow } from '../logic/orderResult';

const BY_WEIGHT = ['weight', 'code', 'quantity'] as const;
/**
 * One shared empty list for the start; its length of 0 is what makes the hook fall back to the
 * planned rows.
 */
const NOTHING: readonly OrderRow[] = [];

interface Told {
  rows: readonly OrderRow[];
  tax: number;
  /** Only the order's record has it, so news leave it open. */
  fee?: number;
  total: number;
}

/** Follows the order over the socket. When that ends early the server is asked. */
const useThematicOrderListener = () => {
  const { groupOrderId, theme, stockWeights } = useRouteParams('STThematicOrderResult');
  const [told, setTold] = useState<Told>({ rows: NOTHING, tax: 0, total: 0 });
  // An empty update leaves everything as it was. Rows are merged into the earlier ones, while the
  // sums are taken over whole, with 0 for a missing tax or total. The presence of the commission
  // key tells a record from news: a record with a null commission gives a fee of 0, which ends the
  // asking, whereas news set the fee back to undefined and so start it again once the order has
  // succeeded.
  const take = (update?: (GroupOrderUpdate & { commission?: number | null }) | null) => {
    if (!update) return;
    setTold(({ rows }) => ({
      rows: mergeOrders(rows, update.orders, stockWeights),
      tax: update.tax_amount ?? 0,
      fee: 'commission' in update ? (update.commission ?? 0) : undefined,
      total: update.total_amount_placed ?? 0,
    }));
  };
  // A ref, because read compares it across an await and a change needs no render.
  const newsCount = useRef(0);
  const [follow, { error }] = useLazyStockSubcription(SUBSCRIPTION_THEME_ORDER_STATUS, {
    next: ({ data }) => {
      newsCount.current += 1;
      take(data?.group_order_status_changed);
    },
  });
  // The return value of follow becomes the effect's cleanup, so another order id or leaving the
  // screen ends the old subscription first.
  useEffect(() => follow({ variables: { id: groupOrderId } }), [follow, groupOrderId]);

  // The length is checked because every() is true for an empty list, which would pass for a filled
  // order before any news had come.
  const isFilled =
    told.rows.length > 0 && told.rows.every(({ status }) => status === STOrderStatus.FULLY_FILLED);
  // If the counter stands at 3 when the request starts and at 4 when it returns, the answer is
  // dropped; if it still stands at 3, the answer is taken.
  const read = async () => {
    const before = newsCount.current;
    const update = await readGroupOrder(groupOrderId, theme.id ?? '');
    // Its sums are older than news that came meanwhile: whoever still needs them asks again.
    if (newsCount.current === before) take(update);
  };
  // An effect event sees the rows of the latest render, so the effect below can depend on the
  // error alone and doesn't ask again with each change of the rows.
  const askAgain = useEffectEvent(() => {
    if (!isFilled) void read();
  });
  useEffect(() => {
    if (error) askAgain();
  }, [error]);
  // Until the first rows arrive the planned ones stand in, so the table is filled from the start
  // and resultOf has something to judge.
  const rows = told.rows.length ? told.rows : plannedRows(stockWeights);
  const result = resultOf(rows);
  // Turns true when news complete the order, as news carry no fee. The effect then reads the
  // record at once, and useWhile covers the case that this read failed or was dropped because of
  // newer news.
  const lacksFee = result === 'SUCCESS' && told.fee === undefined;
  const askForFee = useEffectEvent(() => void read());
  useEffect(() => {
    if (lacksFee) askForFee();
  }, [lacksFee]);
  // Without the socket nobody else tells that the order has been filled.
  useWhile(lacksFee || (!!error && result === 'PENDING'), read);
  return { ...told, rows, result };
};

/**
 * Indexed by order type and then by result, so a further result needs a title under both types.
 */
const TITLES = {
  BUY: {
    PENDING: 'stock.thematic_order_result.buy_pending_title',
    SUCCESS: 'stock.thematic_order_result.buy_full_filled_title',
    FAILED: 'stock.thematic_order_result.buy_rejected_title',
  },
  SELL: {
    PENDING: 'stock.thematic_order_result.sell_pending_title',
    SUCCESS: 'stock.thematic_order_result.sell_full_filled_title',
    FAILED: 'stock.thematic_order_result.sell_rejected_title',
  },
} as const;

/** Nothing as long as the fee isn't known. */
const withFee = (total: number, fee?: number) => (fee === undefined ? undefined : total + fee);

/** What becomes of an order for a basket, while it does. */
export const STThematicOrderResult = () => {
  const { t } = useTranslation();
  const { groupOrderId, theme, amount, type, isSellingAll } = useRouteParams('STThematicOrderResult');
  const { rows, tax, fee, total, result } = useThematicOrderListener();
  const isDone = result === 'SUCCESS';
  const facts: Fact[] = [[t('stock.thematic_order_result.theme'), theme.name ?? '']];
  if (isDone)
    facts.push([t('stock.thematic_order_result.transaction_id'), groupOrderId.slice(-8).toUpperCase()]);
  // Before success this is the ordered amount without a fee. Afterwards, a total of 1,000,000 with
  // a fee of 1,500 gives 1,001,500, and an unknown fee gives undefined, which a purchase shows as
  // the default label without a minus.
  const paid = isDone ? withFee(total, fee) : amount;
  if (type === 'BUY')
    facts.push([
      t('stock.thematic_order_result.take_from_bp'),
      paid === undefined ? LABEL_DEFAULT_VALUE : `-${formatDong(paid)}`,
    ]);
  else {
    // A tax of 0 appears as dashes, which also covers the time before any update. For the sum
    // received, a total of 1,000,000 with a tax of 1,000 and a fee of 1,500 gives 999,000 - 1,500
    // = 997,500; the fee is negated because withFee adds.
    facts.push([t('stock.thematic_order_result.tax'), tax ? formatDong(tax) : '--']);
    if (isDone)
      facts.push(
        [t('stock.thematic_order_result.fee'), formatDong(fee)],
        [
          t('stock.thematic_order_result.received'),
          formatDong(withFee(total - tax, fee === undefined ? undefined : -fee)),
        ],
      );
  }
  // The result for the whole order can be SUCCESS while single rows aren't fully filled; the
  // customer is then told so in a note.
  const isPartial = isDone && rows.some(({ status }) => status !== STOrderStatus.FULLY_FILLED);
  const { ended_at: end, unsubscribed_at: cancelled } = theme.subscription ?? {};
  // Conditions that don't hold leave false or another empty value in the list. These are filtered
  // out before joining, so that no such word ends up in the warning.
  const notes = [
    result === 'PENDING' && t('stock.thematic_order_result.warning'),
    isPartial && t('stock.thematic_order_result.partly_filled'),
    // Whoever has sold everything may think that nothing is charged any more.
    isSellingAll &&
      end &&
      !cancelled &&
      t('stock.thematic_order_result.subscription_goes_on', { date: formatLastDay(end) }),
  ];
  return (
    <ThemeResult
      logo={theme.logo_url}
      result={result}
      title={t(TITLES[type][result])}
      amount={formatDong(isDone ? total : amount)}
      facts={facts}
      warning={notes.filter((note) => !!note).join(' ')}
      buttonTitle={t('stock.thematic_order_result.see_theme')}
      buttonId="thematic-order-result.continue"
    >
      <STStockTable
        stocks={rows}
        keyBy="id"
        type={type}
        sortByKey={BY_WEIGHT}
        sortType="desc"
        headerTitles={[undefined, undefined, t('stock.thematic_order_result.matching_price')]}
      />
    </ThemeResult>
  );
};
