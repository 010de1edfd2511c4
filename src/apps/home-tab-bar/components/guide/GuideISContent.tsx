import { useState } from 'react';
import { INSURANCE_PAID_TRANSACTIONS, loadStorage } from '@/core/config';
import {
  getInsuranceVehiclePolicyTransactions,
  InsuranceTransactionStatus,
  isToBeTransferred,
  type InsuranceTransaction,
} from '@/core/insurance';
import { navigate } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useGuideLoad, useLogGuideStep, type GuideStatus } from '../../logic/guide/steps';
import { GuideCardSectionPayment } from './GuideCardSectionPayment';
import { GuideInfo } from './GuideInfo';
import { GuideSteps } from './GuideSteps';

type Progress = GuideStatus | 'paid';

/** How far the newest insurance is: a payment that has failed counts as none. */
const progressOf = async ({ id, ...payment }: InsuranceTransaction): Promise<Progress> => {
  if (payment.status === InsuranceTransactionStatus.FAILED) return 'new';
  if (!isToBeTransferred(payment)) return 'paid';
  const declared = await loadStorage(INSURANCE_PAID_TRANSACTIONS);
  return declared?.includes(id) ? 'pending' : 'chosen';
};

const useInsuranceGuide = () => {
  const [found, setFound] = useState<{ id?: string; progress: Progress }>();

  const load = async () => {
    const page = await getInsuranceVehiclePolicyTransactions({ first: 1 });
    const newest = page?.nodes?.[0];
    const progress = newest ? await progressOf(newest) : 'new';
    // What was found stands when it can't be read anew.
    setFound((earlier) => (page || !earlier ? { id: newest?.id, progress } : earlier));
  };
  useGuideLoad(load, !found);
  return { isLoading: !found, id: found?.id, progress: found?.progress ?? 'new' };
};

const PAYMENT = {
  new: 'home_guide_card.is_card_payment_description',
  chosen: 'home_guide_card.is_card_payment_description',
  pending: 'home_guide_card.is_card_payment_description_1',
  paid: 'home_guide_card.is_card_payment_description_2',
} as const;

/** The way to the first insurance. */
export const GuideISContent = () => {
  const { t } = useTranslation();
  const { isLoading, id, progress } = useInsuranceGuide();
  const isPaid = progress === 'paid';
  const isNew = progress === 'new';
  const logStep = useLogGuideStep('is', isPaid ? 'pending' : progress);

  const choose = () => {
    logStep(1);
    navigate('OnboardingISProductScreen');
  };
  const pay = () => {
    logStep(2);
    if (isPaid) navigate('ISHome', { tab: 'management', tabParams: { mangementTab: 'policy' } });
    else if (id) navigate('ISPaymentTransferScreen', { transactionId: id, fromScreen: 'ISHome' });
  };

  return (
    <GuideSteps
      isLoading={isLoading}
      foldedTo={isNew ? 'pay' : 'choose'}
      opensExpanded={isNew}
      choose={
        <GuideInfo
          checked={!isNew}
          title={t('home_guide_card.is_card_title_1')}
          description={t('home_guide_card.is_card_description_1')}
          onPress={isNew ? choose : undefined}
        />
      }
      pay={
        <GuideCardSectionPayment
          status={isPaid ? 'done' : progress}
          title={t('home_guide_card.is_card_payment')}
          description={t(PAYMENT[progress])}
          onContinuePayment={pay}
        />
      }
    />
  );
};
