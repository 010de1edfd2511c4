import { useCallback, useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '../cloud';
import { appGraphql, useWQuery } from '../graphql';
import { useUserRewardBalance } from '../session';
import { useAppSelector } from '../state';

const GET_REFERRAL_LEVEL = appGraphql(`
  query {
    me {
      referral_level
    }
  }
`);

/** Whether the reward may pay a part of a savings purchase. */
export const useCanUseRewardForSaving = () => {
  const { rewardBalance, refetchRewardBalance } = useUserRewardBalance();
  const isInvested = useAppSelector(({ user }) => user?.status === 'invested');
  const { data: config } = useSubscriberDocument<{ enable_reward_all: boolean }>(DocumentPath.enable_reward);
  const { data, refetch: refetchLevel } = useWQuery(GET_REFERRAL_LEVEL);

  const refetch = useCallback(() => {
    void refetchRewardBalance();
    void refetchLevel();
  }, [refetchRewardBalance, refetchLevel]);

  const isEligible =
    config.enable_reward_all === true || !isInvested || data?.me?.referral_level === 'AFFILIATE';
  return { canUseReward: rewardBalance > 0 && isEligible, refetch };
};

/** The reward pays as much of a deposit as it can, when the customer wants it to. */
export const useDepositReward = (amount: number) => {
  const { canUseReward } = useCanUseRewardForSaving();
  const { rewardBalance, refetchRewardBalance } = useUserRewardBalance();
  const [isWanted, setIsWanted] = useState(false);
  const isUsed = isWanted && canUseReward;
  return {
    canUseReward,
    rewardBalance,
    refetchRewardBalance,
    isUsed,
    setIsWanted,
    rewardAmount: isUsed ? Math.min(rewardBalance, amount) : 0,
  };
};
