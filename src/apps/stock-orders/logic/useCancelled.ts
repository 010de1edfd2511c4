import { useState } from 'react';
import { useFRSCancelOrderListener } from '@/core/stock';

/** Whether the order of this page has just been cancelled. Every open page of an order hears of each one. */
export const useCancelled = (id: string | null | undefined, reload: () => void) => {
  const [isTold, setIsTold] = useState(false);
  useFRSCancelOrderListener(({ orderId }) => {
    if (orderId !== id) return;
    setIsTold(true);
    reload();
  });
  return { visible: isTold, onClose: () => setIsTold(false) };
};
