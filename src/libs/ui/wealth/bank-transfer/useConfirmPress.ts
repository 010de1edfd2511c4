import { useState } from 'react';
import { INSURANCE_PAID_TRANSACTIONS, loadStorage, saveStorage } from '@/core/config';
import { usePaymentConfirmation } from '@/core/savings';

export interface ConfirmPressOptions {
  /** Decides what the server is told. */
  productType: string;
  orderId: string;
  /** The customer said earlier that this payment was sent. */
  isConfirmedPayment?: boolean;
  showConfirmPayment?: boolean;
  isGift?: boolean;
  /** Takes the press; nothing else happens then. */
  onPressConfirm?: () => void;
  /** Called once the payment counts as sent. */
  onConfirmed: () => void;
}

const rememberInsurancePayment = async (orderId: string) => {
  const paid = (await loadStorage(INSURANCE_PAID_TRANSACTIONS)) ?? '';
  await saveStorage(INSURANCE_PAID_TRANSACTIONS, `${paid},${orderId}`);
};

/** The press by which a customer says that the money was sent. */
export const useConfirmPress = (options: ConfirmPressOptions) => {
  const { productType, orderId, isConfirmedPayment = false, showConfirmPayment = true } = options;
  const { isGift, onPressConfirm, onConfirmed } = options;
  const { confirmPayment, isConfirming } = usePaymentConfirmation();

  const [isConfirmed, setIsConfirmed] = useState(isConfirmedPayment);
  const [followed, setFollowed] = useState(isConfirmedPayment);
  if (followed !== isConfirmedPayment) {
    setFollowed(isConfirmedPayment);
    setIsConfirmed(isConfirmedPayment);
  }

  const confirm = async () => {
    if (onPressConfirm) return onPressConfirm();
    if (!isConfirmed && showConfirmPayment && !isGift) {
      if (productType === 'is') await rememberInsurancePayment(orderId);
      else if (!(await confirmPayment(productType, orderId))) return;
      setIsConfirmed(true);
    }
    onConfirmed();
  };
  return { confirm, isConfirming, isConfirmed };
};
