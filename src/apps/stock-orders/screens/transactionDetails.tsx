// The pages of the orders that the older service keeps, one for each way in which an order is filled.
import { QUEUED_LETTERS } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { navigate, useRouteParams } from '@/core/navigation';
import { useMarketStatus } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { STWarningBox } from '@/libs/ui';
import type { Transaction } from '../api/transactions';
import { CancelButton } from '../components/detail/CancelButton';
import { DetailRows } from '../components/detail/DetailRows';
import { TransactionDetail } from '../components/detail/TransactionDetail';
import { getGTCOrderData, rowsOf } from '../logic/orderDetail';
import { auctionRows, fromTransaction, marketRows } from '../logic/transactionRows';
import { useIsBefore } from '../logic/useIsBefore';

interface DetailProps {
  /** The order's number. */
  orderId: string;
}
interface FactsProps extends DetailProps {
  order: Transaction;
}

/** Cancels an order that still waits. The service cancels orders of the night in one way and all others in another. */
const Cancel = ({ order, orderId, orderType }: FactsProps & { orderType: 'GTC' | 'ATO' }) => {
  const isInTime = useIsBefore(order.cancelable_at);
  const { id, status } = order;
  if (!id || status !== QUEUED_LETTERS || !isInTime) return null;
  return (
    <CancelButton
      orderId={orderId}
      canBeHeld={orderType === 'GTC'}
      onCancel={() => navigate('STFRSCancelOrderPincode', { orderType, orderId: id })}
    />
  );
};

const AuctionFacts = ({ order, orderId }: FactsProps) => {
  const { t } = useTranslation();
  const warning =
    order.matching_type === 'ATO'
      ? 'stock.transaction_detail.warning_cancel_ato_label'
      : 'stock.transaction_detail.warning_cancel_atc_label';
  return (
    <>
      <DetailRows rows={auctionRows(orderId, order, t)} />
      {order.status === QUEUED_LETTERS ? <STWarningBox content={t(warning)} /> : null}
    </>
  );
};

const NightFacts = ({ order, orderId }: FactsProps) => {
  const { t } = useTranslation();
  const { marketStatus, getMarketInformation } = useMarketStatus();
  useVisits(getMarketInformation);
  const content = getGTCOrderData(fromTransaction(orderId, order), t, { marketStatus });
  const { ID, ...others } = content.rowData;
  // These orders have numbers, which customers quote whole.
  const rowData = { ...others, ID: ID && { ...ID, value: orderId } };
  return (
    <>
      <DetailRows rows={rowsOf({ ...content, rowData })} />
      {content.warningMessage ? <STWarningBox content={content.warningMessage} /> : null}
    </>
  );
};

/** An order at the market's price: it is over as soon as it is placed. */
export const STFRSTransDetail = ({ orderId }: DetailProps) => {
  const { t } = useTranslation();
  return (
    <TransactionDetail
      orderId={orderId}
      fromScreen="STFRSTransDetail"
      renderFacts={(order) => <DetailRows rows={marketRows(orderId, order, t)} />}
    />
  );
};

/** An order for an auction. */
export const STATCorATOTransDetail = ({ orderId }: DetailProps) => (
  <TransactionDetail
    orderId={orderId}
    fromScreen="STATCorATOTransDetail"
    renderFacts={(order) => <AuctionFacts order={order} orderId={orderId} />}
    renderFooter={(order) => <Cancel order={order} orderId={orderId} orderType="ATO" />}
  />
);

/** An order that waits for the next session. */
export const STGTCTransDetail = ({ orderId }: DetailProps) => (
  <TransactionDetail
    orderId={orderId}
    fromScreen="STGTCTransDetail"
    renderFacts={(order) => <NightFacts order={order} orderId={orderId} />}
    renderFooter={(order) => <Cancel order={order} orderId={orderId} orderType="GTC" />}
  />
);

export const STMPTransDetailScreen = () => <STFRSTransDetail {...useRouteParams('STMPTransDetailScreen')} />;
export const STATOorATCTransDetailScreen = () => (
  <STATCorATOTransDetail {...useRouteParams('STATOorATCTransDetailScreen')} />
);
export const STGTCTransDetailScreen = () => (
  <STGTCTransDetail {...useRouteParams('STGTCTransDetailScreen')} />
);
