import { useState } from 'react';
import { useWQuery } from '@/core/graphql';
import { useRefreshing } from '@/core/hooks';
import { useUserRewardBalance } from '@/core/session';
import { saveAppSetting, store } from '@/core/state';
import { readStateOf } from '@/core/utils';
import { GET_REWARD_TRANSACTIONS } from '../../api/rewards';
import { expiryOf, reclaimOf } from '../../logic/rewards';

/** The reward transactions, and whether one of them takes a reward back that the customer does not know of. */
const useTransactions = () => {
  const [isReclaimNews, setIsReclaimNews] = useState(false);
  const [isFirstAnswer, setIsFirstAnswer] = useState(true);
  const { data, loading, refetch } = useWQuery(GET_REWARD_TRANSACTIONS, {
    onCompleted: ({ me }) => {
      if (!isFirstAnswer) return;
      setIsFirstAnswer(false);
      const reclaim = reclaimOf(me?.reward_transactions ?? [], store.getState().appSetting.reclaimRewardId);
      if (!reclaim) return;
      setIsReclaimNews(reclaim.isNews);
      store.dispatch(saveAppSetting({ reclaimRewardId: reclaim.id }));
    },
  });
  return {
    transactions: data?.me?.reward_transactions ?? [],
    transactionState: readStateOf(data?.me, loading),
    refetch,
    isReclaimNews,
    hideReclaimNews: () => setIsReclaimNews(false),
  };
};

export const useRewardScreen = () => {
  const { rewardBalance, expiredAt, refetchRewardBalance } = useUserRewardBalance();
  const { refetch: refetchTransactions, ...history } = useTransactions();
  /** The date whose warning has been read. */
  const [seenExpiry, setSeenExpiry] = useState<string>();

  const refresh = () => Promise.allSettled([refetchRewardBalance(), refetchTransactions()]);
  const expiry = expiryOf(expiredAt);
  return {
    ...history,
    rewardBalance,
    expiry,
    ...useRefreshing({ onRefreshing: refresh }),
    readTransactions: () => void refetchTransactions(),
    isExpiryWarned: expiry.isSoon && rewardBalance > 0 && seenExpiry !== expiredAt,
    hideExpiryWarning: () => setSeenExpiry(expiredAt),
  };
};
