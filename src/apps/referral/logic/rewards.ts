import { dayjs, formatLastDay, normalizeDate, serverNow } from '@/core/utils';

const DAYS_TO_WARN = 7;
const DAYS_TO_ANNOUNCE = 3;

export interface RewardTransaction {
  id?: string | null;
  transaction_type?: string | null;
  reward_amount?: number | null;
  description?: string | null;
  created_at?: string | null;
}

/** Until when the reward can be spent, and whether that is soon. */
export const expiryOf = (expiredAt?: string | null) => {
  if (!expiredAt) return { date: '', isSoon: false };
  return {
    date: formatLastDay(expiredAt),
    isSoon: dayjs(expiredAt).diff(serverNow(), 'day') <= DAYS_TO_WARN,
  };
};

/** The latest reward that was taken back unspent, and whether the customer is still to be told. */
export const reclaimOf = (transactions: readonly RewardTransaction[], announcedId: string) => {
  const reclaim = transactions.find(({ description }) => description === 'reclaim_reward');
  if (!reclaim?.id) return undefined;
  const age = dayjs(serverNow()).diff(normalizeDate(reclaim.created_at), 'day');
  return { id: reclaim.id, isNews: reclaim.id !== announcedId && age <= DAYS_TO_ANNOUNCE };
};

/** The fund whose dividend a transaction is. */
export const getDevidendCode = (description: string) => /dividend_mf_(\w+)/.exec(description)?.[1];
