import { useState } from 'react';
import { INSURANCE_PAID_TRANSACTIONS, loadStorage } from '@/core/config';
import { navigate } from '@/core/navigation';
import { useInsuranceVehiclePolicyTransactions } from '@/core/portfolio';
import { useTranslation } from '@/core/texts';
import { useGuideLoad, useLogGuideStep, type GuideStatus } from '../../logic/guide/steps';
import { GuideCardSectionPayment } from './GuideCardSectionPayment';
import { GuideInfo } from './GuideInfo';
import { GuideSteps } from './GuideSteps';

/** Where the customer stands with the newest insurance: bought, and declared paid on this phone. */
const useInsuranceGuide = () => {
  const { getInsuranceVehiclePolicyTransactions: read } = useInsuranceVehiclePolicyTransactions();
  const [found, setFound] = useState<{ id?: string; isPaid: boolean }>();

  const load = async () => {
    const { data } = await read();
    const id = data?.insurance_transactions?.nodes?.[0]?.id;
    const paid = await loadStorage(INSURANCE_PAID_TRANSACTIONS);
    setFound({ id, isPaid: !!id && !!paid?.includes(id) });
  };
  useGuideLoad(load, !found);

  const { id, isPaid = false } = found ?? {};
  const status: GuideStatus = isPaid ? 'pending' : id ? 'chosen' : 'new';
  return { isLoading: !found, id, status };
};

/** The way to the first insurance. */
export const GuideISContent = () => {
  const { t } = useTranslation();
  const { isLoading, id, status } = useInsuranceGuide();
  const logStep = useLogGuideStep('is', status);

  const choose = () => {
    logStep(1);
    navigate('OnboardingISProductScreen');
  };
  const pay = () => {
    logStep(2);
    if (!id) return;
    const params = { tab: 'management' };
    navigate('ISPaymentTransferScreen', { transactionId: id, fromScreen: 'ISHome', params });
  };

  return (
    <GuideSteps
      isLoading={isLoading}
      foldedTo={id ? 'choose' : 'pay'}
      opensExpanded={!id}
      choose={
        <GuideInfo
          checked={status !== 'new'}
          title={t('home_guide_card.is_card_title_1')}
          description={t('home_guide_card.is_card_description_1')}
          onPress={status === 'new' ? choose : undefined}
        />
      }
      pay={
        <GuideCardSectionPayment
          status={status}
          title={t('home_guide_card.is_card_payment')}
          description={t(
            status === 'pending'
              ? 'home_guide_card.is_card_payment_description_1'
              : 'home_guide_card.is_card_payment_description',
          )}
          onContinuePayment={pay}
        />
      }
    />
  );
};
