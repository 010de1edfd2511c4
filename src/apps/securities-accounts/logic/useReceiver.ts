import { useEffect, useState } from 'react';
import { RodizoSubAccountStatus } from '@/core/constants/stock';
import { useVisits } from '@/core/hooks';
import { useRodizoAccount, useRodizoAssets } from '@/core/stock';
import { readStateOf } from '@/core/utils';

/** The sub-account that receives what leaves another one: the first of the others until the customer chooses. */
export const useReceiver = (source: string) => {
  const { listAccount, isRead, loading, fetchData } = useRodizoAssets();
  useVisits(fetchData);
  const accounts = listAccount.flatMap(({ sub_account_no: number }) =>
    number && number !== source ? number : [],
  );
  const [chosen, choose] = useState<string>();
  const receiver = accounts.find((one) => one === chosen) ?? accounts[0];
  const { account, isError, loading: isReading, fetchData: readAccount } = useRodizoAccount();
  useEffect(() => {
    if (receiver) void readAccount(receiver);
  }, [receiver, readAccount]);
  const isKnown = !!receiver && account?.sub_account_no === receiver;
  // The page stays while another one's state is read; without an answer it can't be the receiver.
  const isUnread = !!receiver && !isKnown && isError && !isReading;
  return {
    accounts,
    receiver,
    choose,
    /** Nothing while it is not known. */
    isActive: isKnown ? account.status === RodizoSubAccountStatus.A : undefined,
    state: isUnread ? 'failed' : readStateOf(isRead || undefined, loading),
    retry: () => {
      void fetchData();
      if (receiver) void readAccount(receiver);
    },
  };
};
