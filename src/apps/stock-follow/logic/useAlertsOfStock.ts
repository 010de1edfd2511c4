/*
 * Reads a stock's alerts and deletes the marked ones. The two hooks are joined by the caller: the
 * list from the first goes into the second, which calls forget and refresh after a deletion. Ids
 * that were forgotten stay filtered out of every later list, so a failed or late read can't bring
 * a deleted alert back on screen.
 */
import { useRef, useState } from 'react';
import { useFocusedRead, useSending } from '@/core/hooks';
import { frsGraphql, useFRSMutation } from '@/core/graphql';
import { goBack } from '@/core/navigation';
import {
  transformPriceAlertError,
  useFRSPortfolio,
  useStockDetailBasicInfo,
  useStockPriceAlertByStockAsset,
  useTotalPriceAlert,
  type StockPricingAlert,
} from '@/core/stock';
import { t, tx } from '@/core/texts';
import { showApiError, showFailure, showToast } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

const DELETE_STOCK_PRICING_ALERTS = frsGraphql(`
  mutation delete_stock_pricing_alerts($stock_pricing_alert_ids: [ID!]!) {
    delete_stock_pricing_alerts(stock_pricing_alert_ids: $stock_pricing_alert_ids) {
      status
      error_message
    }
  }
`);

/** A stock's alerts, how many the customer has in all, and whether the customer holds the stock. */
export const useAlertsOfStock = (code: string) => {
  const { getStockDetailBasicInfo } = useStockDetailBasicInfo();
  const { getStockPriceAlertByStockAsset } = useStockPriceAlertByStockAsset();
  const { getTotalPriceAlert } = useTotalPriceAlert();
  const { getFRSPortfolio } = useFRSPortfolio();
  /** The last total that could be read. */
  const known = useRef<number>(undefined);
  const [gone, setGone] = useState<ReadonlySet<string>>(new Set());
  // The alerts can only be asked for by the stock's id, so that is read first and the other three
  // reads then run together. Without an id the result is undefined.
  const { data, ...reading } = useFocusedRead(async () => {
    const { data: stock } = await getStockDetailBasicInfo({ variables: { stock_code: code } });
    const stockAssetId = stock?.get_stock_details?.id;
    if (!stockAssetId) return undefined;
    const [alerts, total, held] = await Promise.all([
      getStockPriceAlertByStockAsset({ variables: { stockAssetId } }),
      getTotalPriceAlert(),
      getFRSPortfolio(),
    ]);
    if (alerts.error) showApiError(alerts.error);
    const counted = total.data?.total_stock_pricing_alert_by_user?.total ?? undefined;
    // The toast comes only when no total has ever been read. After a total of 12, a failed read
    // keeps showing 12 in silence.
    if (counted === undefined && known.current === undefined)
      showToast(t('stock.stock_price_alert.can_not_get_total_count'));
    known.current = counted ?? known.current;
    // A failed read gives undefined, and so no data at all, while an answer without a list counts
    // as a stock with no alerts.
    const list = alerts.error ? undefined : (alerts.data?.stock_pricing_alerts_by_stock_asset ?? []);
    return (
      list && {
        alerts: list,
        total: known.current ?? 0,
        isHeld: !!held?.some((holding) => holding.code === code && (holding.quantity ?? 0) > 0),
      }
    );
  });
  return {
    ...reading,
    data: data && { ...data, alerts: data.alerts.filter(({ id }) => !gone.has(id)) },
    /** Takes off what has been deleted, also when the list can't be read again. */
    forget: (ids: readonly string[]) => setGone((before) => new Set([...before, ...ids])),
  };
};

interface Deleting {
  code: string;
  alerts: readonly StockPricingAlert[];
  forget: (ids: readonly string[]) => void;
  /** Reads what is left. */
  refresh: () => void;
}

/** The alerts that are marked, and their end. */
export const useDeleting = ({ code, alerts, forget, refresh }: Deleting) => {
  const logEvent = useLogEvent();
  const [isChoosing, setIsChoosing] = useState(false);
  const [chosen, setChosen] = useState<ReadonlySet<string>>(new Set());
  const [send] = useFRSMutation(DELETE_STOCK_PRICING_ALERTS, { onError: showFailure });
  // The choice goes on until no alert is left.
  if (isChoosing && !alerts.length) setIsChoosing(false);
  // Taken from the current list and not from the chosen ids alone, so an id that has left the list
  // is never sent for deletion.
  const marked = alerts.filter(({ id }) => chosen.has(id));

  const handleChangeToNormalMode = () => {
    setIsChoosing(false);
    setChosen(new Set());
  };
  const [handleDeleteAlert, isRemoving] = useSending(async () => {
    const ids = marked.map(({ id }) => id);
    const { data } = await send({ variables: { stock_pricing_alert_ids: ids } });
    // Without data nothing is known about the outcome, so the list is read again and the marks
    // stay.
    if (!data) return refresh();
    // An answer without this field leaves status undefined, which is handled as a failure below.
    const { status, error_message } = data.delete_stock_pricing_alerts ?? {};
    if (status !== 'success') {
      // One of them may have come true meanwhile, and is gone.
      refresh();
      return showToast(tx(transformPriceAlertError(error_message)));
    }
    // Logged once per alert, and only after the server has reported success for the whole request.
    for (const { id, type, direction } of marked)
      logEvent('stock_delete_price_alert', {
        stock_code: code,
        price_alert_type: `${type}_${direction}`,
        price_alert_id: id,
      });
    setChosen(new Set());
    // With the whole list deleted there is nothing left to show, so goBack is handed to useSending
    // as the result, not called here. Otherwise the ids are forgotten before the refresh, which
    // takes them off without waiting for it.
    if (marked.length === alerts.length) return goBack;
    forget(ids);
    return refresh();
  });
  return {
    isChoosing,
    start: () => setIsChoosing(true),
    handleChangeToNormalMode,
    chosen,
    marked,
    // Adds the id if it is missing and removes it if present: with 1 and 2 chosen, pressing 2
    // leaves 1, and pressing 3 gives all three. It makes a new set, which React needs to notice
    // the change.
    toggle: ({ id }: StockPricingAlert) => setChosen((known) => known.symmetricDifference(new Set([id]))),
    handleDeleteAlert,
    isRemoving,
  };
};
