import { navigate } from '@/core/navigation';
import { useFSTransactions } from '@/core/savings';
import { useTranslation } from '@/core/texts';
import { OrderList } from './OrderList';
import { flexibleRow } from './rows';

/** Flexible deposits that are not paid yet. */
export const FSPendingTransactions = () => {
  const { t } = useTranslation();
  const pages = useFSTransactions({ limit: 10 });
  const name = t('saving_pending_transaction_screen.flexible_saving');
  return (
    <OrderList
      rows={(pages.data?.docs ?? []).map((order) => flexibleRow(order, name))}
      pages={pages}
      onPressRow={({ id }) => navigate('PaymentInfoScreen', { id, type: 'fs' })}
      testIDScreen="fs_pending_transaction_screen"
    />
  );
};
