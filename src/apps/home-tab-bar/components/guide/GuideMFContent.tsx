import { useWQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { docsIn, readStateOf } from '@/core/utils';
import { PENDING_ORDERS } from '../../api/pendingOrders';
import { useGuideReload, useLogGuideStep, type GuideStatus } from '../../logic/guide/steps';
import { GuideCardSectionInfo } from './GuideCardSectionInfo';
import { GuideCardSectionPayment } from './GuideCardSectionPayment';
import { GuideSteps } from './GuideSteps';
import { GuideUnread } from './GuideUnread';

const firstOrder = (transaction_status: 'WAITING_PAYMENT' | 'WAITING_CONFIRMATION') => ({
  variables: {
    input: { page: 1, limit: 1, filter: { transaction_status, transaction_type: 'MUTUAL_FUND' } },
  },
});

/** Where the customer stands with the first fund: by the order that has no money yet, and by the fund chosen so far. */
const useFundGuide = () => {
  const unpaid = useWQuery(PENDING_ORDERS, firstOrder('WAITING_PAYMENT'));
  const declared = useWQuery(PENDING_ORDERS, firstOrder('WAITING_CONFIRMATION'));
  const answers = [unpaid, declared].map(({ data, loading }) => ({
    docs: docsIn(data?.pending_order),
    loading,
  }));
  const isLoading = answers.some(({ loading }) => loading);
  const read = () => Promise.all([unpaid.refetch(), declared.refetch()]);
  useGuideReload(read, isLoading);
  const selection = useAppSelector((state) => state.home.mfBuyInfo) ?? {};
  const [order] = answers.flatMap(({ docs }) =>
    (docs ?? []).flatMap((one) => ('asset' in one && one.id ? [one] : [])),
  );
  const isUnread = !order && answers.some(({ docs, loading }) => readStateOf(docs, loading) === 'failed');
  const status: GuideStatus = order ? 'pending' : selection.id && !isUnread ? 'chosen' : 'new';
  return {
    isLoading,
    isUnread,
    retry: () => void read(),
    order,
    selection,
    status,
    code: order?.asset?.code ?? selection.code ?? '',
    amount: order?.total_amount ?? selection.amount ?? 0,
  };
};

const paymentText = (order?: { confirmed_payment?: boolean | null }) => {
  if (!order) return 'home_guide_card.mf_card_payment_description';
  return order.confirmed_payment
    ? 'home_guide_card.mf_card_payment_description_2'
    : 'home_guide_card.mf_card_payment_description_1';
};

/** The way to the first fund. */
export const GuideMFContent = () => {
  const { t } = useTranslation();
  const { isLoading, isUnread, retry, order, selection, status, code, amount } = useFundGuide();
  const logStep = useLogGuideStep('mf', status);

  const choose = () => {
    logStep(1);
    navigate('MFListingScreen');
  };
  const pay = () => {
    logStep(2);
    const { id, amount: chosenAmount } = selection;
    if (order) navigate('PaymentInfoScreen', { id: order.id ?? '', type: 'mf' });
    else if (id && chosenAmount) navigate('MFBuyConfirmScreen', { amount: chosenAmount, id });
    else if (id) navigate('MFBuyInputScreen', { id });
  };

  return (
    <GuideSteps
      isLoading={isLoading}
      foldedTo={status === 'new' ? 'choose' : 'pay'}
      opensExpanded={status !== 'new'}
      choose={
        isUnread ? (
          <GuideUnread title={t('home_guide_card.mf_card_title_1')} onRetry={retry} />
        ) : (
          <GuideCardSectionInfo
            status={status}
            title={t('home_guide_card.mf_card_title_1')}
            description={t('home_guide_card.mf_card_description_1')}
            chosen={{
              title: t('home_guide_card.mf_card_title_1'),
              label: t('home_guide_card.mf_code'),
              value: code,
            }}
            amount={amount}
            onPressSelect={choose}
            onPressAgainOption={choose}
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
