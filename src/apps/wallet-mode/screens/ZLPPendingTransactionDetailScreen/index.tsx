import { useRouteParams } from '@/core/navigation';
import { TransactionDetail } from '../../components/TransactionDetail';

export const ZLPPendingTransactionDetailScreen = () => {
  const { pid } = useRouteParams('ZLPPendingTransactionDetailScreen');
  return <TransactionDetail pid={pid} testIDScreen="zlp_pending_transaction_detail_screen" />;
};
