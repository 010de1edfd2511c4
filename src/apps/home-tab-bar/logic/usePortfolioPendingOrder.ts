import { useLazyWQuery } from '@/core/graphql';
import {
  MFDCOrderType,
  MFDCPartnerOrderStatus,
  partnerId,
  useDCOrders,
  useDCUserFundPortfolios,
} from '@/core/funds';
import { GET_PENDING_TS_TRANSACTIONS } from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { readStateOf } from '@/core/utils';
import { EXPIRED_ORDERS, PENDING_ORDERS } from '../api/pendingOrders';
import { pendingRows } from './pendingOrders';

const PAGE = { page: 1, limit: 100 };

/** The fund partner's filter for subscriptions that are not finished. */
const PARTNER_ORDER_FILTER = [
  `status:${MFDCPartnerOrderStatus.NEW},${MFDCPartnerOrderStatus.PROCESSING}`,
  `type:${MFDCOrderType.SUBSCRIPTION}`,
].join(' ');

/** The customer's unfinished orders at the own and the partner's back end. Each answer shows when it arrives. */
export const usePortfolioPendingOrder = () => {
  const [getWaitingPayment, waitingPayment] = useLazyWQuery(PENDING_ORDERS);
  const [getWaitingConfirmation, waitingConfirmation] = useLazyWQuery(PENDING_ORDERS);
  const [getExpired, expired] = useLazyWQuery(EXPIRED_ORDERS);
  const [getTermPurchases, termPurchases] = useLazyWQuery(GET_PENDING_TS_TRANSACTIONS);
  const { orders, state: partnerState, getDCOrders } = useDCOrders();
  // A partner that is silent doesn't tell who has an account there: most customers have none, and miss nothing.
  const mayHaveOrderedThere = useAppSelector(({ dcAccount, lastKnown }) =>
    dcAccount.user ? !!dcAccount.user.id : !!lastKnown.holdsFunds,
  );
  const { portfolios, getDCUserFundPortfolios } = useDCUserFundPortfolios();
  const declaredPartnerOrders = useAppSelector((state) => state.openROVOV.confirmPaymentOrders);

  const readAtPartner = async () => {
    const partner_id = await partnerId();
    if (!partner_id) return;
    void getDCUserFundPortfolios({ variables: { partner_id } });
    void getDCOrders({ query: PARTNER_ORDER_FILTER, first: PAGE.limit });
  };
  const getPortfolioPendingTransactions = () => {
    void readAtPartner();
    const ownOrders = (transaction_status: string) => ({
      variables: { input: { ...PAGE, filter: { transaction_status } } },
    });
    void getWaitingPayment(ownOrders('WAITING_PAYMENT'));
    void getWaitingConfirmation(ownOrders('WAITING_CONFIRMATION'));
    void getExpired({ variables: { page: 1, limit: 1 } });
    void getTermPurchases({ variables: { input: { ...PAGE, status: 'new', type: 'outcome' } } });
  };

  const answers = [
    [waitingPayment, waitingPayment.data?.pending_order],
    [waitingConfirmation, waitingConfirmation.data?.pending_order],
    [termPurchases, termPurchases.data?.ts_transactions],
  ] as const;
  const rows = pendingRows({
    waitingPayment: waitingPayment.data?.pending_order?.docs ?? [],
    termPurchases: termPurchases.data?.ts_transactions?.docs ?? [],
    partnerOrders: orders,
    waitingConfirmation: waitingConfirmation.data?.pending_order?.docs ?? [],
    holdings: portfolios,
    declaredPartnerOrders,
  });
  return {
    ...rows,
    /** There may be orders that are in neither list. */
    isIncomplete:
      (partnerState === 'failed' && mayHaveOrderedThere) ||
      answers.some(([{ called, loading }, page]) => called && readStateOf(page, loading) === 'failed'),
    hasExpiredOrders: !!expired.data?.expired_orders?.total,
    getPortfolioPendingTransactions,
  };
};
