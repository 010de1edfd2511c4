import { useWQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { PENDING_ORDERS } from '../../api/pendingOrders';
import { useGuideReload, useLogGuideStep, type GuideStatus } from '../../logic/guide/steps';
import { GuideCardSectionInfo } from './GuideCardSectionInfo';
import { GuideCardSectionPayment } from './GuideCardSectionPayment';
import { GuideSteps } from './GuideSteps';

const FIRST_UNPAID = {
  input: {
    page: 1,
    limit: 1,
    filter: { transaction_status: 'WAITING_PAYMENT', transaction_type: 'MUTUAL_FUND' },
  },
};

/** Where the customer stands with the first fund: by the unpaid order, and by the fund chosen so far. */
const useFundGuide = () => {
  const { data, loading, refetch } = useWQuery(PENDING_ORDERS, { variables: FIRST_UNPAID });
  useGuideReload(() => refetch(), loading);
  const selection = useAppSelector((state) => state.home.mfBuyInfo) ?? {};
  const first = data?.pending_order?.docs?.[0];
  const order = first?.id && 'asset' in first ? first : undefined;
  const status: GuideStatus = order ? 'pending' : selection.id ? 'chosen' : 'new';
  return {
    isLoading: loading,
    order,
    selection,
    status,
    code: order?.asset?.code ?? selection.code ?? '',
    amount: order?.total_amount ?? selection.amount ?? 0,
  };
};

/** The way to the first fund. */
export const GuideMFContent = () => {
  const { t } = useTranslation();
  const { isLoading, order, selection, status, code, amount } = useFundGuide();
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
      }
      pay={
        <GuideCardSectionPayment
          status={status}
          title={t('home_guide_card.sa_card_payment')}
          description={t(
            order
              ? 'home_guide_card.mf_card_payment_description_1'
              : 'home_guide_card.mf_card_payment_description',
          )}
          onContinuePayment={pay}
        />
      }
    />
  );
};
