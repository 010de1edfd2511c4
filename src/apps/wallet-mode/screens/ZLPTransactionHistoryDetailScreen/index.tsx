import { useRouteParams } from '@/core/navigation';
import { TransactionDetail } from '../../components/TransactionDetail';

export const ZLPTransactionHistoryDetailScreen = () => {
  const { id } = useRouteParams('ZLPTransactionHistoryDetailScreen');
  return <TransactionDetail pid={id} testIDScreen="zlp_transaction_history_detail_screen" />;
};
