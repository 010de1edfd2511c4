import { useState } from 'react';
import { usePlacing } from '@/core/hooks';
import { replaceSteps } from '@/core/navigation';
import { initCustomerTier } from '@/core/tier';
import { useLogEvent } from '@/core/tracking';
import { placeGiftOrder } from '../../api/exchange';
import type { GiftDetail } from '../../api/gifts';

/** "unclear" when nobody knows whether the points were taken. */
export type ExchangeResult = 'success' | 'failure' | 'unclear';

/** The dialog in which points become a voucher. */
export const useExchange = (gift?: GiftDetail) => {
  const logEvent = useLogEvent();
  const [isOpen, setIsOpen] = useState(false);
  const [result, setResult] = useState<ExchangeResult>();
  const [voucherPid, setVoucherPid] = useState('');
  const showVoucher = (transactionId: string) => {
    setIsOpen(false);
    replaceSteps(['TierGiftDetailScreen'], 'TierClaimedGiftDetailScreen', { transactionId });
  };

  const [onAcceptTrading, isSending] = usePlacing(async () => {
    if (!gift) return;
    const { answer, refusal, isFirst } = await placeGiftOrder(gift);
    if (refusal) return setResult('failure');
    // The points may have changed.
    void initCustomerTier();
    if (!answer) return setResult('unclear');
    if (!answer.pid) return;
    if (isFirst) return () => showVoucher(answer.voucherPid);
    logEvent('ct_buy_gift_success', {
      loyalty_gift_id: gift.id,
      loyalty_gift_price: gift.point,
      loyalty_gift_title: gift.title,
      quantity: 1,
    });
    setVoucherPid(answer.voucherPid);
    setResult('success');
  });

  const onHideConfirmTradeGift = () => setIsOpen(false);
  return {
    isOpen,
    isSending,
    result,
    onAcceptTrading,
    onHideConfirmTradeGift,
    onPressTradeGift: () => {
      setResult(undefined);
      setIsOpen(true);
    },
    onProcessGift: () => showVoucher(voucherPid),
    showVouchers: () => {
      onHideConfirmTradeGift();
      replaceSteps(['TierGiftDetailScreen', 'TierLoyaltyStoreScreen'], 'TierLoyaltyStoreScreen', {
        tab: 'history',
      });
    },
  };
};

export type Exchange = ReturnType<typeof useExchange>;
