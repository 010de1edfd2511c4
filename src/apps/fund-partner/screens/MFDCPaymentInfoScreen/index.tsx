import { DocumentPath, useQueryDocument } from '@/core/cloud';
import {
  awaitsPayment,
  getMFDCPortfolios,
  isSubscriptionPaid,
  MFDCPartnerOrderStatus,
  MFDCPaymentTarget,
  readDCOrder,
} from '@/core/funds';
import { useBackHandler, useFocusedRead, useOnceRead, useWhile } from '@/core/hooks';
import { popTo, useRouteParams } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { updateConfirmPaymentOrder } from '@/core/state/slices/openROVOV';
import { useLogEvent } from '@/core/tracking';
import { WBankTransferLayout } from '@/libs/ui';

interface Configuration {
  /** The partner names banks in full. */
  dc_bank_transfer_info?: { bankFullName: string; bankName: string }[];
}

const { EXPIRED, FAILED } = MFDCPartnerOrderStatus;

const close = () => popTo('PortfolioScreen');

/** How to pay for an order at the fund partner. */
export const MFDCPaymentInfoScreen = () => {
  const { id } = useRouteParams('MFDCPaymentInfoScreen');
  const dispatch = useAppDispatch();
  const logEvent = useLogEvent();
  const { data: order, state, retry, refresh } = useFocusedRead(() => readDCOrder(id));
  // Only the fund's code hangs on these: nobody waits for them before paying.
  const { data: holdings } = useFocusedRead(getMFDCPortfolios);
  const { data: configuration } = useQueryDocument<Configuration>(DocumentPath.mf_dc_config);
  const isConfirmed = useAppSelector(({ openROVOV }) => openROVOV.confirmPaymentOrders.includes(id));
  const userInvested = useAppSelector(({ user }) => user?.status === 'invested');
  const code = holdings?.find((holding) => holding.id === order?.portfolio_id)?.fund?.code ?? '';
  useWhile(!!order && awaitsPayment(order), refresh);
  useBackHandler(close);
  useOnceRead(holdings?.length ? order : undefined, () =>
    logEvent('mf_view_payment_info', { asset_code: code, partner: 'dc' }),
  );

  const isCancelled = order?.status === EXPIRED || order?.status === FAILED;
  const isExternal = order?.payment_target !== MFDCPaymentTarget.INTERNAL;
  const target = order?.outcome_transaction;
  const bankName = configuration?.dc_bank_transfer_info?.find(
    ({ bankFullName }) => bankFullName === target?.dest_bank_name,
  )?.bankName;
  const banks = target
    ? [
        {
          bankName: bankName ?? target.dest_bank_name ?? '',
          accountName: target.dest_account_owner ?? '',
          accountNumber: target.dest_account_number ?? '',
          status: 'active',
        },
      ]
    : [];
  const payment = isExternal ? target : order?.income_transaction;

  return (
    <WBankTransferLayout
      productType="mf"
      orderId={order?.id ?? ''}
      amount={order?.order_amount ?? 0}
      packageId={payment?.transfer_message ?? ''}
      packageIdWithoutRefix={order?.income_transaction?.transfer_id ?? ''}
      productName={code}
      usingBanks={isExternal ? banks : undefined}
      noQRPrefix={isExternal}
      showCountDown={false}
      created_at={order?.created_at ?? undefined}
      isConfirmedPayment={isConfirmed}
      isPaid={!!order && !isCancelled && isSubscriptionPaid(order)}
      isCancelled={isCancelled}
      userInvested={userInvested}
      loading={state === 'loading'}
      onRetry={retry}
      onPressX={close}
      onPressConfirm={() => {
        if (order && !isConfirmed) dispatch(updateConfirmPaymentOrder({ orderId: order.id }));
      }}
      testIDScreen="mf_dc_payment_info_screen"
    />
  );
};
