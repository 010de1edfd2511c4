import { useEffect, useRef, useState } from 'react';
import { navigate, useRouteParams } from '@/core/navigation';
import { useStockAccountStatus, useStockGift, type FreeStockClaim } from '@/core/stock';
import type { TextKey } from '@/core/texts';
import { showFailure } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';
import { followShakes } from '@/platform/shake';
import { vibrate } from '@/platform/vibration';
import { refusalOf } from '../../logic/claim';

/** The phone trembles, and then the shares are shown. */
const TREMBLE = 1000;
const UNTIL_SHOWN = 1500;

/** Claims the gift at the first shake. As long as nobody knows whether it was claimed, another shake asks again. */
export const useShakeToClaim = () => {
  const logEvent = useLogEvent();
  const { stockInfo, giftReceivedId, specifiedStockId, trackingInfo } =
    useRouteParams('STShakeFreeStockGift');
  const { claimFreeStockGift } = useStockGift();
  const { fetchFRS } = useStockAccountStatus();
  const [step, setStep] = useState<'waiting' | 'claiming' | 'unclear' | 'over'>('waiting');
  const [refusal, setRefusal] = useState<TextKey>();
  const isOpen = useRef(true);
  const isTaken = useRef(false);

  const celebrate = ({ gift_received: gift }: FreeStockClaim) => {
    vibrate(TREMBLE);
    const given = { amount: gift?.amount ?? 0, quantity: gift?.quantity ?? 0, status: gift?.status ?? '' };
    logEvent('stock_visit_freestock_aha', {
      gift_asset_id: trackingInfo.gift_asset_id,
      received_status: given.status,
      stock_amount: given.amount,
      stock_quantity: given.quantity,
      selected_stock_code: stockInfo.code,
    });
    setTimeout(() => {
      if (!isOpen.current) return;
      navigate('STFreeStockGiftCelebration', {
        stockInfo,
        giftQuantity: given.quantity,
        giftAmount: given.amount,
        receivedStatus: given.status,
        giftAssetId: trackingInfo.gift_asset_id,
      });
    }, UNTIL_SHOWN);
  };

  const claim = async () => {
    if (isTaken.current) return;
    isTaken.current = true;
    setStep('claiming');
    const { answer, refusal: refused } = await claimFreeStockGift(giftReceivedId, specifiedStockId);
    if (!answer) {
      isTaken.current = false;
      setStep('unclear');
      if (refused) showFailure(refused);
      return;
    }
    setStep('over');
    const reason = refusalOf(answer);
    if (reason) return setRefusal(reason);
    // The shares may have opened the customer's account.
    void fetchFRS();
    celebrate(answer);
  };
  const latest = useLatest(claim);

  useEffect(() => {
    logEvent('stock_visit_freestock_shake', { ...trackingInfo, selected_stock_code: stockInfo.code });
    isOpen.current = true;
    const stop = followShakes(() => void latest.current());
    return () => {
      isOpen.current = false;
      stop();
    };
  }, [latest, trackingInfo, stockInfo.code, logEvent]);

  return { refusal, isClaiming: step === 'claiming', isUnclear: step === 'unclear' };
};
