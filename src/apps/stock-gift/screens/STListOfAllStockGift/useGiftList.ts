import { useEffect, useRef } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { areRewardsOpen, useStockGift } from '@/core/stock';
import { tx } from '@/core/texts';
import { showError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';

/** The customer's steps and gifts, read anew on each visit. */
export const useGiftList = (hasAccount: boolean) => {
  const { getStockUserRewards, getStockRewardAssets, getFreeStockGiftAssets } = useStockGift();
  const logEvent = useLogEvent();
  const isFirst = useRef(true);
  useEffect(() => logEvent('stock_visit_reward_page'), [logEvent]);

  const complain = (message?: string | null) => {
    if (message && isFirst.current) showError(tx(message));
  };
  const rewards = useFocusedRead(async () => {
    const { data } = await getStockUserRewards();
    const answer = data?.get_stock_user_rewards;
    if (answer?.status === 'success') return answer.rewards;
    return complain(answer?.message);
  });
  const rewardAssets = useFocusedRead(async () => {
    if (!(await areRewardsOpen())) return [];
    const { data } = await getStockRewardAssets();
    const answer = data?.get_stock_reward_assets;
    if (answer?.status !== 'failed') return answer?.reward_assets;
    return complain(answer.message);
  });
  const freeStocks = useFocusedRead(async () => {
    const { data, error } = await getFreeStockGiftAssets();
    // Without any the list may be missing.
    return error ? undefined : (data?.free_stock_gift_assets ?? []);
  });
  useEffect(() => {
    if (rewards.state !== 'loading') isFirst.current = false;
  }, [rewards.state]);

  const steps = hasAccount ? rewards : rewardAssets;
  return {
    state: steps.state,
    rewards: rewards.data,
    rewardAssets: rewardAssets.data,
    freeStocks: freeStocks.data,
    areFreeStocksMissing: freeStocks.state === 'failed',
    reload: () => {
      void rewards.retry();
      void rewardAssets.retry();
      void freeStocks.retry();
    },
  };
};
