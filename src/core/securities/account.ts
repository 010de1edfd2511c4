import { setIsEnabledRodizoWithdrawal } from '@/apps/stock/state';
import { readRealtimeNode } from '../cloud';
import { store } from '../state';

interface Whitelist {
  is_enabled?: boolean;
  members?: string[];
}

/** Learns whether this customer may withdraw from the partner securities firm. */
export const checkRodizoWithdrawalWhitelist = async (
  userId = store.getState().user?.id ?? '',
): Promise<void> => {
  const list = (await readRealtimeNode('rodizo_withdrawal_whitelist').catch(() => null)) as Whitelist | null;
  if (list)
    store.dispatch(setIsEnabledRodizoWithdrawal(!list.is_enabled || !!list.members?.includes(userId)));
};
