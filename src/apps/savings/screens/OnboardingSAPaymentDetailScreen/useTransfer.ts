import { usePayableOrder, type OrderReference } from '@/core/savings';
import { useReceivingAccounts } from '@/libs/ui';

/** What the order still asks for, and the accounts that take it. */
export const useTransfer = (reference: OrderReference) => {
  const { order, isLoading, retry } = usePayableOrder(reference);
  const receiving = useReceivingAccounts({ productType: reference.type === 'ts' ? 'ts' : 'fs' });
  return {
    order,
    accounts: receiving.accounts,
    isLoading: isLoading || receiving.isLoading,
    retry: () => {
      retry();
      receiving.retry();
    },
  };
};
