import { useState } from 'react';
import { appGraphql, useLazyWQuery, useWQuery } from '../graphql';
import { showFailure } from '../toast';

const GET_FS_WITHDRAWABLE_AMOUNT = appGraphql(`
  query fs_withdrawable_amount {
    fs_withdrawable_amount {
      amount
    }
  }
`);

/** What the customer can take out of the flexible savings now, in dong. */
export const useGetFsWithdrawableAmount = () => {
  const [getFsWithdrawableAmount, { loading }] = useLazyWQuery(GET_FS_WITHDRAWABLE_AMOUNT);
  return { getFsWithdrawableAmount, loading };
};

/** The same for a screen that a payment is made on; nothing until it is known. `retry` is there when it could not be read. */
export const useFlexibleBalance = () => {
  const { data, loading, refetch } = useWQuery(GET_FS_WITHDRAWABLE_AMOUNT, {
    onError: (error) => showFailure(error),
  });
  const [known, setKnown] = useState<number>();
  // An answer without an amount leaves what was known: who has never saved there gets none.
  const balance = data && (data.fs_withdrawable_amount?.amount ?? known ?? 0);
  if (balance !== undefined && balance !== known) setKnown(balance);
  const isMissing = balance === undefined;
  // While it is read again this stands: a second press must not reach what would move into the place of the first.
  const [isUnread, setIsUnread] = useState(false);
  if (!loading && isUnread !== isMissing) setIsUnread(isMissing);
  return { balance, isLoading: loading, retry: isUnread ? () => void refetch() : undefined, refetch };
};
