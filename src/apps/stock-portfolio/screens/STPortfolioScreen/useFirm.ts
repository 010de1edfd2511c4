import { useCallback, useState } from 'react';
import type { AccountState } from '@/core/stock';
import { answerInTime, useLatest } from '@/core/utils';

/**
 * Asks a firm for the customer's account, and tells whether it can be asked for more. While it is silent that is its only
 * question: a browser has six connections, and each could hang for half a minute.
 */
export const useFirm = (account: AccountState, readAccount: () => Promise<{ error?: Error }>) => {
  /** How the account stood when the firm was asked in vain. */
  const [silentAt, setSilentAt] = useState<AccountState>();
  const latest = useLatest(account);
  const reach = useCallback(async () => {
    const answer = readAccount();
    const isLate = !(await answerInTime(() => answer));
    if (isLate) setSilentAt(latest.current);
    const { error } = await answer;
    setSilentAt(error ? latest.current : undefined);
    return !error || !isLate;
  }, [readAccount, latest]);
  return { isFirmSilent: silentAt === account, reach };
};
