/*
 * Tells how the payment of a premium went, judging by the transaction in the route's parameters,
 * which is not read again here. Its status picks the texts and the place where both the button and
 * the close action lead. The list of plans serves only to find the icon.
 */
import { iconOf, InsuranceTransactionStatus, useInsuranceVehiclePolicyPlans } from '@/core/insurance';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { formatDate, inDong, serverNow } from '@/core/utils';
import { VehicleIcon, WFacts, WResultScreen } from '@/libs/ui';
import { codeOf } from '../../logic/codeOf';
import { showManagement } from '../../logic/steps';

const STATUS = {
  [InsuranceTransactionStatus.SUCCESS]: 'success',
  [InsuranceTransactionStatus.PENDING]: 'pending',
  [InsuranceTransactionStatus.FAILED]: 'failed',
} as const;

/** What has become of a premium that the flexible savings pay. */
export const ISPaymentResultScreen = () => {
  const { t } = useTranslation();
  // Can be undefined, hence the optional reads below; the time of creation then falls back on the
  // server's present time.
  const { transaction } = useRouteParams('ISPaymentResultScreen');
  const plans = useInsuranceVehiclePolicyPlans();
  // The plan is found by its name. Without a match the type is undefined, and iconOf has to do
  // without it.
  const type = plans.find(({ name }) => name === transaction?.policy_name)?.policy_type;
  // A missing transaction or a status outside the table counts as pending, so neither success nor
  // failure is claimed without grounds.
  const status = STATUS[transaction?.status as keyof typeof STATUS] ?? 'pending';
  const isFailed = status === 'failed';
  // A failed payment leads to the list of payments; a pending one leads to the certificates, just
  // as a successful one does.
  const leave = () => showManagement(isFailed ? 'transaction' : 'policy');
  return (
    <WResultScreen
      status={status}
      logo={<VehicleIcon url={iconOf(type)} size={64} />}
      title={t(`insurance.payment_result.${status}_title`)}
      description={t(`insurance.payment_result.${status}_description`)}
      button={{
        label: t(
          isFailed
            ? 'insurance.payment_result.view_history'
            : 'insurance.payment_result.view_insurance_certificate',
        ),
        accessibilityLabel: 'completed',
        onPress: leave,
      }}
      onClose={leave}
      closeTapId="close"
      testIDScreen="is_payment_result_screen"
    >
      <WFacts
        facts={[
          [t('common.product'), transaction?.policy_name],
          [t('common.code'), codeOf(transaction?.id)],
          [t('insurance.payment_result.insurance_fee'), inDong(transaction?.amount)],
          [t('common.created_at'), formatDate(transaction?.created_at ?? serverNow())],
          [t('insurance.payment_result.source'), t('common.flexible')],
        ]}
      />
    </WResultScreen>
  );
};
