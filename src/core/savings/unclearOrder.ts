import { useState } from 'react';
import { useSending } from '../hooks';
import type { CreatedSavingAccount } from './orders';

/**
 * An order of which nobody knows whether it exists. Whoever looks for it goes on to its payment, if it is there by then.
 */
export const useUnclearOrder = <Order = CreatedSavingAccount>() => {
  type Find = () => Promise<Order | undefined>;
  const [findOrder, setFindOrder] = useState<Find>();
  const [find] = useSending(async (take: (order: Order) => void, leave: () => void) => {
    const order = await findOrder?.();
    return order ? () => take(order) : leave;
  });
  return {
    isUnclear: !!findOrder,
    begin: (wanted: Find | undefined) => setFindOrder(() => wanted ?? (async () => undefined)),
    /** A press that asks the server once more: it goes on with the order, or to where the customer looks for it. */
    findOr: (take: (order: Order) => void, leave: () => void) => () => void find(take, leave),
  };
};
