import { useEffect } from 'react';
import { useWQuery } from '@/core/graphql';
import { GET_TOTAL_REWARDS } from '@/core/referrals';
import { useAppSelector } from '@/core/state';
import { useLatest } from '@/core/utils';
import {
  GET_TOTAL_FAILED_REWARD,
  GET_TOTAL_FULFILLED_REWARD,
  GET_TOTAL_PENDING_REWARD,
} from '../../api/referees';

/** How many friends stand where, and what all have earned; read anew when a list is pulled down. */
export const useRefereeTotals = () => {
  const all = useWQuery(GET_TOTAL_REWARDS, { variables: { input: { limit: 1, page: 1 } } });
  const pending = useWQuery(GET_TOTAL_PENDING_REWARD);
  const fulfilled = useWQuery(GET_TOTAL_FULFILLED_REWARD);
  const failed = useWQuery(GET_TOTAL_FAILED_REWARD);

  const isRefreshing = useAppSelector(({ referral }) => referral.refreshingReferral);
  const readAnew = useLatest(() =>
    Promise.all([all, pending, fulfilled, failed].map(({ refetch }) => refetch())),
  );
  useEffect(() => {
    if (isRefreshing) void readAnew.current();
  }, [isRefreshing, readAnew]);

  const [total, ...invested] = [all, pending, fulfilled, failed].map(({ data }) => data?.referrals_v4?.total);
  const isComplete = invested.every((count) => typeof count === 'number');
  return {
    isLoading: all.loading,
    rewards: all.data?.referrals_v4?.totalReferralsRewardsAmount,
    /** Nothing where it isn't known. */
    counts: {
      pending: invested[0],
      fulfilled: invested[1],
      failed: invested[2],
      notInvest:
        isComplete && typeof total === 'number'
          ? Math.max(
              0,
              invested.reduce<number>((left, count) => left - (count ?? 0), total),
            )
          : undefined,
    },
  };
};
