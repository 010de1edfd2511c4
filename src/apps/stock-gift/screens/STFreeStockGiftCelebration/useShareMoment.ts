import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { useSending } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useLogEvent } from '@/core/tracking';
import { share } from '@/platform/share';
import { captureView } from '@/platform/view-capture';

/** The logo has loaded by then. */
const UNTIL_DRAWN = 500;

/** Shares the card as a picture, which is taken once. */
export const useShareMoment = () => {
  const logEvent = useLogEvent();
  const { stockInfo, ...gift } = useRouteParams('STFreeStockGiftCelebration');
  const card = useRef<HostInstance>(null);
  const picture = useRef<string>(undefined);

  const take = async () => (picture.current ??= await captureView(card, { format: 'png', quality: 0.8 }));
  useEffect(() => {
    const timer = setTimeout(() => void take().catch(() => undefined), UNTIL_DRAWN);
    return () => clearTimeout(timer);
  }, []);

  const [shareMoment] = useSending(async () => {
    try {
      await share({ title: '#mavelo #freestock', file: await take(), type: 'image/png' });
    } catch {
      return;
    }
    logEvent('stock_freestock_aha_share', {
      gift_asset_id: gift.giftAssetId,
      received_status: gift.receivedStatus,
      selected_stock_code: stockInfo.code,
      stock_amount: gift.giftAmount,
      stock_quantity: gift.giftQuantity,
    });
  });
  return { card, shareMoment: () => void shareMoment() };
};
