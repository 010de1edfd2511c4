import { useCallback, useState } from 'react';
import { frsGraphql, useFRSMutation, useLazyFRSQuery, type ResultOf } from '@/core/graphql';
import { showError } from '@/core/toast';
import { tx } from '@/core/texts';
import { stepsFor, type StepsTaken, type WalkthroughStep } from '../logic/walkthrough';

const GET_STOCK_USER_STATE = frsGraphql(`
  query user_state {
    user_state {
      __typename
      ... on UserStateNotFoundError { error_message }
      ... on UserState {
        id
        user_id
        has_completed_walk_through
        has_deposit
        has_place_buying_order
        created_at
        updated_at
      }
    }
  }
`);

const MARK_WALKTHROUGH_COMPLETED = frsGraphql(`
  mutation complete_walk_through {
    complete_walk_through { error_message status }
  }
`);

const GET_STOCK_USER_REWARDS = frsGraphql(`
  query get_stock_user_rewards {
    get_stock_user_rewards { rewards { reward_asset { required_action } } }
  }
`);

type Answer = NonNullable<ResultOf<typeof GET_STOCK_USER_STATE>['user_state']>;
type UserState = Extract<Answer, { __typename: 'UserState' }>;

/** How far a newcomer has come with stocks. */
export const useStockWalkthrough = () => {
  const [readState] = useLazyFRSQuery(GET_STOCK_USER_STATE);
  const [complete] = useFRSMutation(MARK_WALKTHROUGH_COMPLETED);
  const [userState, setUserState] = useState<UserState>();

  /** Nothing when the state can't be read: what is known stands then. */
  const getUserFunctionStatus = useCallback(
    async (known: Pick<StepsTaken, 'hasAccount' | 'hasPinCode'>): Promise<WalkthroughStep[] | undefined> => {
      const state = (await readState()).data?.user_state;
      if (!state) return undefined;
      if (state.__typename !== 'UserState') {
        showError(tx(state.error_message ?? 'common.error'));
        return [];
      }
      setUserState(state);
      return stepsFor({
        ...known,
        hasDeposit: !!state.has_deposit,
        hasBought: !!state.has_place_buying_order,
      });
    },
    [readState],
  );
  const markUserHasCompleteOnboarding = useCallback(() => void complete().catch(() => undefined), [complete]);
  return { getUserFunctionStatus, markUserHasCompleteOnboarding, userState };
};

/** The steps that earn a reward, by the server's names. */
export const useRewardedSteps = () => {
  const [getStockUserRewards, { data }] = useLazyFRSQuery(GET_STOCK_USER_REWARDS);
  const rewards = data?.get_stock_user_rewards?.rewards ?? [];
  return {
    getStockUserRewards,
    rewardedSteps: rewards.flatMap(({ reward_asset }) => reward_asset?.required_action ?? []),
  };
};
