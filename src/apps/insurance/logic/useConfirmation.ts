import { useState } from 'react';
import { useSending } from '@/core/hooks';
import type { InsurancePlanOffer } from '@/core/insurance';
import { startKyc } from '@/core/kyc';
import { navigate } from '@/core/navigation';
import { getKYCState } from '@/core/session';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { answerInTime } from '@/core/utils';
import type { PaymentMethod } from '@/libs/ui';
import type { VehicleKind } from './kinds';
import { usePurchase } from './usePurchase';

/** What a payment from the savings still needs. */
type Need = 'kyc_pending' | 'kyc_needed' | 'contract_needed';

const needNow = (): Need | undefined => {
  const { user } = store.getState();
  if (user?.kyc?.status === 'pending') return 'kyc_pending';
  if (user?.kyc?.status !== 'approved') return 'kyc_needed';
  return user.confirm_contract ? undefined : 'contract_needed';
};

/** What was missing is read anew: a clerk may have decided by now, or it was done on another device. */
const findNeed = async () => {
  if (needNow()) await answerInTime(getKYCState);
  return needNow();
};

interface Wanted {
  kind: VehicleKind;
  insurancePlan: InsurancePlanOffer;
  paymentAmount: number;
  type?: 'renew';
  /** Of the flexible savings. */
  readBalance: () => void;
}

/** Buys a policy. Only the savings need an identity check and a contract; a transfer needs neither. */
export const useConfirmation = ({ paymentAmount, type, ...wanted }: Wanted) => {
  const logEvent = useLogEvent();
  const { t } = useTranslation();
  const purchase = usePurchase({ ...wanted, isRenewal: type === 'renew', amount: paymentAmount });
  const screen = wanted.kind === 'motor' ? 'ISMotorConfirmationScreen' : 'ISAutoConfirmationScreen';
  const [need, setNeed] = useState<Need>('kyc_needed');
  const [isTold, setIsTold] = useState(false);

  const [onPressConfirm, isChecking] = useSending(async (payment_method: PaymentMethod) => {
    logEvent('insurance_confirm_payment', { payment_method });
    if (payment_method !== 'flexible_savings') return purchase.buy('BANK_TRANSFER');
    const missing = await findNeed();
    // Whoever has left meanwhile buys nothing.
    if (!missing) return () => purchase.buy('FLEXIBLE_SAVINGS');
    return () => {
      setNeed(missing);
      setIsTold(true);
    };
  });

  const close = () => setIsTold(false);
  const goOn = () => {
    close();
    if (need === 'kyc_needed') startKyc(screen);
    if (need === 'contract_needed') navigate('ContractIntroductionScreen', { fromScreen: screen });
  };
  const texts = 'insurance.information_confirmation';
  const labels = { kyc_needed: t(`${texts}.kyc_now`), contract_needed: t(`${texts}.contract_now`) };
  const hasStep = need !== 'kyc_pending';
  return {
    ...purchase,
    isPlacing: purchase.isPlacing || isChecking,
    onPressConfirm,
    notice: {
      visible: isTold,
      title: t(`${texts}.${need}_title`),
      description: t(`${texts}.${need}_description`),
      buttonLabel: hasStep ? labels[need] : t('common.understood'),
      onPressButton: goOn,
      secondaryButtonLabel: hasStep ? t(`${texts}.later`) : undefined,
      onPressSecondaryButton: close,
      onClose: close,
    },
  };
};
