import { useCallback, useEffect, useState } from 'react';
import { useStockGift, type ReceivedFreeStock } from '@/core/stock';
import { useLogEvent } from '@/core/tracking';
import type { ChosenStock, GiftTracking } from '../../logic/claim';

export type GiftState = 'loading' | 'failed' | 'choose' | 'inactive' | 'claimed' | 'noSlot' | 'unknown';
export type CandidateStock = ChosenStock & { id: string; is_available: boolean };

type IdType = 'gift_received_id' | 'gift_asset_id';

interface Shown {
  state: GiftState;
  stocks: CandidateStock[];
  trackingInfo: GiftTracking;
}

const NO_TRACKING: GiftTracking = {
  gift_asset_id: '',
  gift_asset_status: '',
  received_id: '',
  received_status: '',
};

const toTracking = (gift?: ReceivedFreeStock | null): GiftTracking => ({
  gift_asset_id: gift?.gift_asset?.id ?? '',
  gift_asset_status: gift?.gift_asset?.status ?? '',
  received_id: gift?.id ?? '',
  received_status: gift?.status ?? '',
});

/** What a received gift offers. */
export const useGift = (giftId: string, idType: IdType) => {
  const logEvent = useLogEvent();
  const { getFreeStockGiftAssets, getFreeStockGiftReceived, getCandidateStocksList } = useStockGift();
  const [shown, setShown] = useState<Shown>({ state: 'loading', stocks: [], trackingInfo: NO_TRACKING });
  const [attempt, setAttempt] = useState(0);

  /** A campaign's id stands for the first gift of it that the customer can still claim. */
  const toReceivedId = useCallback(async () => {
    if (idType === 'gift_received_id') return giftId;
    const { data } = await getFreeStockGiftAssets();
    const campaign = data?.free_stock_gift_assets?.find(({ id }) => id === giftId);
    const gift = campaign?.gift_received_list?.find(({ status }) => status === 'CLAIMABLE');
    return (campaign?.status === 'ACTIVE' && gift?.id) || giftId;
  }, [giftId, idType, getFreeStockGiftAssets]);

  const candidatesOf = useCallback(
    async ({ gift_asset }: ReceivedFreeStock): Promise<CandidateStock[] | undefined> => {
      const candidates = gift_asset?.free_stock_candidates ?? [];
      if (!candidates.length) return [];
      const { data } = await getCandidateStocksList(candidates.map((one) => one.stock_asset_id));
      return data?.get_stock_list?.docs?.map(({ id, code, name, short_name, logo }) => ({
        id: id ?? '',
        code: code ?? '',
        name: name ?? '',
        short_name: short_name ?? '',
        logo: logo ?? '',
        is_available: !!candidates.find((one) => one.stock_asset_id === id)?.is_available,
      }));
    },
    [getCandidateStocksList],
  );

  const read = useCallback(async (): Promise<Shown> => {
    const { data, error } = await getFreeStockGiftReceived(await toReceivedId());
    const gift = data?.free_stock_gift_received;
    const trackingInfo = toTracking(gift);
    const show = (state: GiftState, stocks: CandidateStock[] = []) => ({ state, stocks, trackingInfo });
    if (error) return show('failed');
    if (gift?.gift_asset?.status === 'INACTIVE') return show('inactive');
    if (gift?.gift_asset?.status !== 'ACTIVE') return show('unknown');
    if (gift.status === 'CLAIMED') return show('claimed');
    if (gift.status !== 'CLAIMABLE') return show('unknown');
    const stocks = await candidatesOf(gift);
    if (!stocks) return show('failed');
    return stocks.length ? show('choose', stocks) : show('noSlot');
  }, [toReceivedId, getFreeStockGiftReceived, candidatesOf]);

  useEffect(() => {
    let isWanted = true;
    void read().then((next) => {
      if (!isWanted) return;
      setShown(next);
      logEvent('stock_visit_freestock_liststock', { ...next.trackingInfo });
    });
    return () => {
      isWanted = false;
    };
  }, [read, attempt, logEvent]);

  const reload = () => {
    setShown((before) => ({ ...before, state: 'loading' }));
    setAttempt((count) => count + 1);
  };
  return { ...shown, reload };
};
