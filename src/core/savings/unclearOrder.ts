import { useState } from 'react';
import { useSending } from '../hooks';
import type { CreatedSavingAccount, SavingAccountAnswer } from './orders';

/** An order of which nobody knows whether it exists: another press must not send a second one. */
export const useUnclearOrder = () => {
  const [findAccount, setFindAccount] = useState<SavingAccountAnswer['findAccount']>();
  const [find] = useSending(async (take: (account: CreatedSavingAccount) => void, leave: () => void) => {
    const account = await findAccount?.();
    if (account) take(account);
    else leave();
  });
  return {
    isUnclear: !!findAccount,
    begin: (wanted: SavingAccountAnswer['findAccount']) =>
      setFindAccount(() => wanted ?? (async () => undefined)),
    /** A press that asks the server once more: it goes on with the order, or to where the customer looks for it. */
    findOr: (take: (account: CreatedSavingAccount) => void, leave: () => void) => () =>
      void find(take, leave),
  };
};
