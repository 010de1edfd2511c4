// What the partner tells of contracts and transactions while somebody waits for it.
import { stockGraphql, useLazyStockSubcription } from '@/core/graphql';
import { makeEventNotifier } from '@/core/utils';

interface ChangedContract {
  id: string;
  status?: string | null;
}

/** Tells the screens that wait for a contract what the subscription of another one has heard. */
export const contractStatusListener = makeEventNotifier<{ contract: ChangedContract }>(
  'ContractStatusChanged',
);
export const useContractStatusChangedListener = contractStatusListener.useEventListener;

const SAVINGS_CONTRACT_STATUS_CHANGED = stockGraphql(`
  subscription savings_contract_status_changed($contract_id: ID!) {
    savings_contract_status_changed(id: $contract_id) {
      id
      status
    }
  }
`);

/** Follows a new contract until the partner has decided or the socket's time is over. */
export const useSavingsContractStatusChanged = () => {
  const [subscribeContractStatusChanged] = useLazyStockSubcription(SAVINGS_CONTRACT_STATUS_CHANGED, {
    next: ({ data }) => {
      const contract = data?.savings_contract_status_changed;
      if (contract) contractStatusListener.notify({ contract });
    },
  });
  return { subscribeContractStatusChanged };
};
