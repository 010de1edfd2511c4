/*
 * Shows one premium: icon, amount and status at the top, and a table of facts below. The payment
 * is read first, and its policy_id then leads a second read to the policy, which adds only the
 * certificate number and the kind of icon. The page therefore appears as soon as the payment is
 * there, and a policy that cannot be read leaves a gap without hiding the rest.
 */
import { useFocusedRead } from '@/core/hooks';
import {
  getInsuranceTransaction,
  iconOf,
  InsuranceTransactionPaymentMethod,
  type InsuranceTransaction,
} from '@/core/insurance';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { deductedDong, formatDate, inDong } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
  VehicleIcon,
  WFacts,
  WListState,
  WPlaceholderDetail,
} from '@/libs/ui';
import { getInsurancePolicy, type InsurancePolicy } from '../../api/policies';
import { TransactionStatus } from '../../components/TransactionStatus';
import { codeOf } from '../../logic/codeOf';

const ID = 'is_transaction_detail_screen';
/**
 * The common start of the text keys: with planName it makes
 * insurance.transaction_detail_screen.info.planName.
 */
const INFO = 'insurance.transaction_detail_screen.info';

interface Paid {
  payment: InsuranceTransaction;
  /** What it has bought, when that can be read. */
  policy?: InsurancePolicy;
}

const useFacts = ({ payment, policy }: Paid) => {
  const { t } = useTranslation();
  // Every other method, even a missing one, is shown as the bank.
  const isFromSavings = payment.payment_method === InsuranceTransactionPaymentMethod.FLEXIBLE_SAVINGS;
  // The certificate number and the time of payment use || and not ??, so that an empty text also
  // becomes '--', as does a policy that has not arrived. The const assertion keeps each row a pair
  // of label and value.
  return [
    [t(`${INFO}.planName`), payment.policy_name],
    [t(`${INFO}.certificateId`), (policy?.policy_number || '--').toUpperCase()],
    [t(`${INFO}.transactionId`), codeOf(payment.id)],
    [t(`${INFO}.createdAt`), formatDate(payment.created_at)],
    [t(`${INFO}.paidAt`), formatDate(payment.paid_at) || '--'],
    [t(`${INFO}.source`), t(isFromSavings ? `${INFO}.fs` : `${INFO}.bank`)],
    [t(`${INFO}.transferAmount`), inDong(payment.amount)],
  ] as const;
};

/**
 * Apart from the screen because the payment is certain to exist here, so useFacts can build its
 * rows without asking for a missing one.
 */
const Details = (paid: Paid) => {
  const { payment, policy } = paid;
  const facts = useFacts(paid);
  return (
    <ScrollView contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL, gap: 20 }}>
      <Box flexDirection="row" alignItems="center" gap={12}>
        <VehicleIcon url={iconOf(policy?.plan?.policy_type)} />
        <Box flex={1}>
          <Text color={themeColors.text70}>{payment.policy_name}</Text>
          <Text bold size={20} lineHeight={28}>
            {deductedDong(payment.amount)}
          </Text>
        </Box>
        <TransactionStatus variant="default" status={payment.status} paymentMethod={payment.payment_method} />
      </Box>
      <WFacts testID={`transaction_detail_${payment.id}`} facts={facts} />
    </ScrollView>
  );
};

/** One premium: what it has bought, and how it was paid. */
export const ISTransactionDetailScreen = () => {
  const { t } = useTranslation();
  const { transactionId } = useRouteParams('ISTransactionDetailScreen');
  const { data: payment, state, retry } = useFocusedRead(() => getInsuranceTransaction(transactionId));
  const policyId = payment?.policy_id;
  // about is null until the payment brings a policy id, and stays null for a payment without one.
  // After that it is the id itself, which ties this read to the policy and not to the transaction.
  const { data: policy } = useFocusedRead(() => getInsurancePolicy(policyId ?? ''), {
    about: policyId || null,
  });
  // The payment is asked for before the state, so the details stay on the page while there is a
  // payment, whatever the state says. Only the first read decides between waiting and failure; the
  // policy's own state is not shown.
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('insurance.transaction_detail_screen.title')} testIDScreen={ID} />
      {payment ? (
        <Details payment={payment} policy={policy} />
      ) : (
        <WListState
          state={state}
          what={t('insurance.transaction_detail_screen.what')}
          onRetry={retry}
          placeholder={<WPlaceholderDetail />}
          padding={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
