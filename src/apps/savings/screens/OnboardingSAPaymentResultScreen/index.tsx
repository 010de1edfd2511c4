import { LoadingAnimation } from '@/assets/animations/LoadingAnimation';
import { FailedCircle } from '@/assets/icons/FailedCircle';
import { SuccessCircleIcon } from '@/assets/icons/SuccessCircleIcon';
import { navigate, popToTop, useRouteParams } from '@/core/navigation';
import { hasArrived, useFollowedOrder, type PayableOrder } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { t, useTranslation } from '@/core/texts';
import { inDong } from '@/core/utils';
import { SupportLinks, TransferFacts, WResultScreen } from '@/libs/ui';
import { SAHeader } from '../../components/SAHeader';

/** An order that could not be read counts as awaited. */
const outcomeOf = (order?: PayableOrder) => {
  if (order && hasArrived(order))
    return {
      picture: <SuccessCircleIcon />,
      title: t('onboarding_sa_payment_detail.payment_result.success_title'),
      amount: inDong(order.due),
    };
  if (order?.isCancelled)
    return {
      picture: <FailedCircle />,
      title: t('bank_transfer.cancelled_title'),
      description: t('bank_transfer.cancelled_description'),
    };
  return {
    picture: <LoadingAnimation size={120} />,
    title: t('onboarding_sa_payment_detail.payment_result.title'),
    description: t('onboarding_sa_payment_detail.payment_result.description'),
  };
};

/** Where a purchase stands after the transfer. */
export const OnboardingSAPaymentResultScreen = () => {
  const { id, type } = useRouteParams('OnboardingSAPaymentResultScreen');
  const { t } = useTranslation();
  const { order } = useFollowedOrder({ id, type });
  const isContractSigned = useAppSelector(({ user }) => user?.confirm_contract === true);
  const isOver = isContractSigned || !!order?.isCancelled;
  return (
    <WResultScreen
      {...outcomeOf(order)}
      header={<SAHeader type={type} step="payment" />}
      button={{
        label: t('common.continue'),
        accessibilityLabel: 'continue',
        onPress: () => (isOver ? popToTop() : navigate('OnboardingSASignContractScreen')),
      }}
      onClose={() => navigate('HomeTabBar', { screen: 'HomeScreen' })}
      testIDScreen="onboarding_sa_payment_result_screen"
    >
      <TransferFacts code={order?.code} createdAt={order?.createdAt} amount={order?.due} />
      {order && hasArrived(order) ? null : <SupportLinks />}
    </WResultScreen>
  );
};
