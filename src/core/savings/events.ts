import { useCallback } from 'react';
import { useAppSelector } from '../state';
import { useLogEvent } from '../tracking';

const DAYS_A_MONTH = 30;

interface TrackedProduct {
  /** In days. */
  duration?: number | null;
  /** A yearly fraction. */
  interest?: number | null;
  product_type?: string;
}

/** How analytics calls a savings product: ts_mavelo_6m_7%. */
export const getProductNameToTracking = ({ duration, interest, product_type = 'ts' }: TrackedProduct) => {
  const months = product_type === 'fs' ? 0 : Math.round((duration ?? 0) / DAYS_A_MONTH);
  return `${product_type}_mavelo_${months}m_${Math.round((interest ?? 0) * 100)}%`;
};

/** The customer buys what was shown at a glance. */
export const useLogConfirmPurchase = () => {
  const logEvent = useLogEvent();
  const user_id = useAppSelector(({ user }) => user?.id);
  return (purchase: Record<string, unknown>) => logEvent('confirm_purchase', { user_id, ...purchase });
};

/** The customer goes on to pay an order that was left unpaid. */
export const useLogViewPaymentPending = () => {
  const logEvent = useLogEvent();
  return useCallback(
    (order: Record<string, unknown>) => logEvent('view_payment_pending', { ...order }),
    [logEvent],
  );
};
