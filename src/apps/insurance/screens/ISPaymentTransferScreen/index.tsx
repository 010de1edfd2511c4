/*
 * Shows how to pay one premium by bank transfer, and reads it again for as long as it waits for
 * the money. The payment comes from the server, while the ids that the customer has declared as
 * paid come from the phone's storage. The declaration picks the view to start with, and the
 * payment's status marks it as paid or cancelled.
 */
import { INSURANCE_PAID_TRANSACTIONS, loadStorage } from '@/core/config';
import { useBackHandler, useFocusedRead, useWhile } from '@/core/hooks';
import { getInsuranceTransaction, InsuranceTransactionStatus, isToBeTransferred } from '@/core/insurance';
import { goBack, useRouteParams } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { WBankTransferLayout } from '@/libs/ui';
import { showManagement } from '../../logic/steps';

/**
 * Typed as unknown so that includes takes any fromScreen, even a missing one.
 */
const CONFIRMATIONS: readonly unknown[] = ['ISMotorConfirmationScreen', 'ISAutoConfirmationScreen'];

/** A payment, and whether the customer has said on this phone that the money was sent. */
const useUnpaidPremium = (transactionId: string) => {
  const { data, state, retry, refresh } = useFocusedRead(async () => {
    const payment = await getInsuranceTransaction(transactionId);
    const declared = await loadStorage(INSURANCE_PAID_TRANSACTIONS);
    // Without a payment the result is empty, whatever the storage says. With nothing stored, the
    // payment counts as not declared.
    return payment && { payment, isDeclared: !!declared?.includes(transactionId) };
  });
  // Money that arrives meanwhile is not asked for any more.
  useWhile(!!data && isToBeTransferred(data.payment), refresh);
  // Spreading data that is not there adds nothing, so payment and isDeclared are missing until the
  // first answer and the screen uses its own defaults.
  return { ...data, isLoading: state === 'loading', retry };
};

/** How to pay for a policy by bank transfer. */
export const ISPaymentTransferScreen = () => {
  const { transactionId, fromScreen } = useRouteParams('ISPaymentTransferScreen');
  const { payment, isDeclared = false, isLoading, retry } = useUnpaidPremium(transactionId);
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  // After a confirmation the way out is the list of payments, so the customer does not land on a
  // purchase already confirmed. From anywhere else it is one step back.
  const close = () => (CONFIRMATIONS.includes(fromScreen) ? showManagement('transaction') : goBack());
  // The phone's own back button takes the same way out as the cross.
  useBackHandler(close);
  const content = payment?.transfer_message ?? '';
  return (
    <WBankTransferLayout
      productType="is"
      orderId={payment?.id ?? ''}
      amount={payment?.amount ?? 0}
      packageId={content}
      packageIdWithoutRefix={content}
      productName={payment?.policy_name ?? ''}
      created_at={payment?.created_at ?? undefined}
      isConfirmedPayment={isDeclared}
      initialVariant={isDeclared ? 'info' : 'payment'}
      isPaid={payment?.status === InsuranceTransactionStatus.SUCCESS}
      isCancelled={payment?.status === InsuranceTransactionStatus.FAILED}
      loading={isLoading}
      onRetry={retry}
      userInvested={userInvested}
      onPressX={close}
      testIDScreen="is_payment_transfer_screen"
    />
  );
};
