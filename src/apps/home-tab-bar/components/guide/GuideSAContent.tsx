import { useTermString } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { useFSTransactions, useTSTransactions } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { savingsGuide, type SavingsOrder } from '../../logic/guide/savings';
import { useGuideLoad, useLogGuideStep, type GuideStatus } from '../../logic/guide/steps';
import { GuideCardSectionInfo } from './GuideCardSectionInfo';
import { GuideCardSectionPayment } from './GuideCardSectionPayment';
import { GuideSteps } from './GuideSteps';
import { GuideUnread } from './GuideUnread';

const useSavingsGuide = () => {
  const termOrders = useTSTransactions({ status: 'new', type: 'outcome', limit: 1 });
  const flexibleOrders = useFSTransactions({ limit: 1 });
  const selection = useAppSelector((state) => state.onboardingV2.saDeposit);
  const lists = [flexibleOrders, termOrders];
  const isLoading = lists.some(({ state }) => state === 'loading');
  const read = () => Promise.all(lists.map(({ refresh }) => refresh()));
  useGuideLoad(read, isLoading);
  const guide = savingsGuide(termOrders.data?.docs[0], flexibleOrders.data?.docs[0], selection);
  const isUnread = !guide.order && lists.some(({ state }) => state === 'failed');
  // Whoever has an unpaid order isn't led to the next one.
  const status: GuideStatus = isUnread ? 'new' : guide.status;
  return { isLoading, isUnread, retry: () => void read(), ...guide, status };
};

const paymentText = (order?: SavingsOrder) => {
  if (!order) return 'home_guide_card.sa_card_payment_description';
  return order.isDeclared
    ? 'home_guide_card.sa_card_payment_description_2'
    : 'home_guide_card.sa_card_payment_description_1';
};

/** The way to the first savings. */
export const GuideSAContent = () => {
  const { t } = useTranslation();
  const { isLoading, isUnread, retry, order, status, isFlexible, duration, amount } = useSavingsGuide();
  const term = useTermString(duration);
  const logStep = useLogGuideStep('sa', status);

  const choose = () => {
    logStep(1);
    navigate('OnboardingSavingScreen');
  };
  const pay = () => {
    logStep(2);
    if (order) navigate('TSBankMethodInfoScreen', { id: order.id, type: order.type, canGoBack: true });
    else navigate(amount ? 'OnboardingSAConfirmScreen' : 'OnboardingSavingScreen');
  };

  return (
    <GuideSteps
      isLoading={isLoading}
      foldedTo={status === 'new' ? 'choose' : 'pay'}
      opensExpanded={status !== 'new'}
      choose={
        isUnread ? (
          <GuideUnread title={t('home_guide_card.sa_card_title_1')} onRetry={retry} />
        ) : (
          <GuideCardSectionInfo
            status={status}
            title={t('home_guide_card.sa_card_title_1')}
            description={t('home_guide_card.sa_card_description_1')}
            chosen={{
              title: t('home_guide_card.sa_card_title_1'),
              label: t('home_guide_card.term'),
              value: isFlexible ? t('home_guide_card.fs') : term,
            }}
            amount={amount}
            onPressSelect={choose}
            onPressAgainOption={status === 'chosen' ? choose : undefined}
          />
        )
      }
      pay={
        <GuideCardSectionPayment
          status={status}
          title={t('home_guide_card.sa_card_payment')}
          description={t(paymentText(order))}
          onContinuePayment={pay}
        />
      }
    />
  );
};
