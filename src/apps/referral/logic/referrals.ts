import type { TextKey } from '@/core/texts';
import type { Referral } from '../api/referees';

type DateField = 'createdAt' | 'expectedFirstFulfilledAt' | 'latestFulfilledAt' | 'failedAt';

interface StatusView {
  text: TextKey;
  /** The date that matters in this state. */
  date: DateField;
}

const NEW: StatusView = { text: 'referral_reward_status.not_invest', date: 'createdAt' };
const RECEIVED: StatusView = { text: 'referral_reward_status.fulfilled', date: 'latestFulfilledAt' };

const VIEWS: Partial<Record<string, StatusView>> = {
  NEW,
  PENDING: { text: 'referral_reward_status.pending', date: 'expectedFirstFulfilledAt' },
  FULFILLED: RECEIVED,
  PARTIAL_FULFILLED: RECEIVED,
  FAILED: { text: 'referral_reward_status.failed', date: 'failedAt' },
};

export const statusViewOf = ({ status }: Pick<Referral, 'status'>) => VIEWS[status ?? ''] ?? NEW;

/** What a friend has earned the customer; nothing until it has been paid. */
export const paidRewardOf = ({
  status,
  totalRewardsAmount,
}: Pick<Referral, 'status' | 'totalRewardsAmount'>) =>
  VIEWS[status ?? ''] === RECEIVED ? (totalRewardsAmount ?? 0) : 0;
