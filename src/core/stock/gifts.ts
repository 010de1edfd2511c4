// What the first steps with stocks earn, and free stocks.
import {
  askFRS,
  askWS,
  frsGraphql,
  mustRead,
  sendOnce,
  tellFRS,
  wsGraphql,
  type Outcome,
  type ResultOf,
} from '../graphql';
import { store } from '../state';
import { askMaintenance } from './market';

const GET_STOCK_USER_REWARDS = frsGraphql(`
  query get_stock_user_rewards {
    get_stock_user_rewards {
      status
      message
      rewards {
        id
        status
        reward_asset {
          amount
          description
          required_action
          claimed_message
          claimable_message
          in_progress_message
        }
      }
    }
  }
`);

const GET_STOCK_REWARD_ASSETS = frsGraphql(`
  query get_stock_reward_assets {
    get_stock_reward_assets {
      status
      message
      reward_assets {
        id
        amount
        description
        required_action
        in_progress_message
      }
    }
  }
`);

const CLAIM_ACCOUNT_REWARD = frsGraphql(`
  mutation claim_reward($user_reward_id: String!) {
    claim_reward(user_reward_id: $user_reward_id) { status message }
  }
`);

const GET_FREE_STOCK_GIFT_ASSETS = frsGraphql(`
  query free_stock_gift_assets {
    free_stock_gift_assets {
      id
      code
      status
      description
      gift_received_list { id status }
    }
  }
`);

const GET_FREE_STOCK_GIFT_RECEIVED = frsGraphql(`
  query free_stock_gift_received($gift_received_id: String!) {
    free_stock_gift_received(gift_received_id: $gift_received_id) {
      id
      status
      gift_asset {
        id
        status
        free_stock_candidates { stock_asset_id is_available }
      }
    }
  }
`);

/** What a gift has become. Only the look for a lost answer asks for it: no other question may hang on these figures. */
const GET_CLAIMED_FREE_STOCK = frsGraphql(`
  query free_stock_gift_received($gift_received_id: String!) {
    free_stock_gift_received(gift_received_id: $gift_received_id) { status amount quantity }
  }
`);

const CLAIM_FREE_STOCK_GIFT = frsGraphql(`
  mutation claim_free_stock_gift($gift_received_id: String!, $specified_stock_id: String!) {
    claim_free_stock_gift(gift_received_id: $gift_received_id, specified_stock_id: $specified_stock_id) {
      status
      error_message
      gift_received { status amount quantity }
    }
  }
`);

const GET_CANDIDATE_STOCKS_LIST = wsGraphql(`
  query getCandidateStocks($ids: [String]) {
    get_stock_list(input: { ids: $ids }) {
      docs { id code name short_name logo }
    }
  }
`);

type Rows<Answer> = NonNullable<Answer>;
export type StockUserReward = Rows<
  Rows<ResultOf<typeof GET_STOCK_USER_REWARDS>['get_stock_user_rewards']>['rewards']
>[number];
export type StockRewardAsset = Rows<
  Rows<ResultOf<typeof GET_STOCK_REWARD_ASSETS>['get_stock_reward_assets']>['reward_assets']
>[number];
export type FreeStockGiftAsset = Rows<
  ResultOf<typeof GET_FREE_STOCK_GIFT_ASSETS>['free_stock_gift_assets']
>[number];
export type ReceivedFreeStock = Rows<
  ResultOf<typeof GET_FREE_STOCK_GIFT_RECEIVED>['free_stock_gift_received']
>;

const getFreeStockGiftReceived = (gift_received_id: string) =>
  askFRS(GET_FREE_STOCK_GIFT_RECEIVED, { variables: { gift_received_id } });

const getStockUserRewards = () => askFRS(GET_STOCK_USER_REWARDS);

/** A repetition that is refused may mean that the first one arrived. */
const orFound = async <Answer>(outcome: Promise<Outcome<Answer>>): Promise<Outcome<Answer>> => {
  const { answer, refusal, findOut } = await outcome;
  return { answer: refusal ? await findOut() : answer, refusal, findOut };
};

interface RewardClaim {
  isClaimed: boolean;
  /** Why it isn't, as a text key. */
  message?: string | null;
}

/** Claims the reward of a step. After a lost answer it looks whether it was paid. */
const claimReward = (user_reward_id: string) =>
  orFound(
    sendOnce<RewardClaim>(
      async (context) => {
        const { data, error } = await tellFRS(CLAIM_ACCOUNT_REWARD, { user_reward_id }, context);
        if (error) throw error;
        const answer = data?.claim_reward;
        return answer && { isClaimed: answer.status === 'success', message: answer.message };
      },
      async () => {
        const { data } = await getStockUserRewards();
        const reward = mustRead(data?.get_stock_user_rewards).rewards?.find(
          ({ id }) => id === user_reward_id,
        );
        return reward?.status === 'CLAIMED' ? { isClaimed: true } : undefined;
      },
    ),
  );

export interface FreeStockClaim {
  status?: string | null;
  error_message?: string | null;
  gift_received?: ResultOf<typeof GET_CLAIMED_FREE_STOCK>['free_stock_gift_received'];
}

/** Turns a gift into shares of the chosen stock. After a lost answer it looks at the gift. */
const claimFreeStockGift = (gift_received_id: string, specified_stock_id: string) =>
  orFound(
    sendOnce<FreeStockClaim>(
      async (context) => {
        const variables = { gift_received_id, specified_stock_id };
        const { data, error } = await tellFRS(CLAIM_FREE_STOCK_GIFT, variables, context);
        if (error) throw error;
        return data?.claim_free_stock_gift;
      },
      async () => {
        const { data } = await askFRS(GET_CLAIMED_FREE_STOCK, { variables: { gift_received_id } });
        const gift = mustRead(data?.free_stock_gift_received);
        return gift.status === 'CLAIMED' ? { status: 'success', gift_received: gift } : undefined;
      },
    ),
  );

const GIFTS = {
  getStockUserRewards,
  getStockRewardAssets: () => askFRS(GET_STOCK_REWARD_ASSETS),
  getFreeStockGiftAssets: () => askFRS(GET_FREE_STOCK_GIFT_ASSETS),
  getFreeStockGiftReceived,
  getCandidateStocksList: (ids: string[]) => askWS(GET_CANDIDATE_STOCKS_LIST, { variables: { ids } }),
  claimReward,
  claimFreeStockGift,
};

export const useStockGift = () => GIFTS;

/** Whether rewards are paid at the time. A failed read says nothing against it. */
export const areRewardsOpen = async () => {
  const { data } = await askMaintenance();
  return !data?.get_maintenance_info?.info?.reward;
};

/** Whether the opening of an own account is rewarded, as far as the server can tell. */
export const isOpeningRewarded = async () => {
  if (store.getState().stock.disabledStockFeatures.hide10kGift) return false;
  const [maintenance, rewards] = await Promise.all([askMaintenance(), GIFTS.getStockRewardAssets()]);
  const assets = rewards.data?.get_stock_reward_assets?.reward_assets;
  return (
    !maintenance.error &&
    !maintenance.data?.get_maintenance_info?.info?.reward &&
    !!assets?.some(({ required_action }) => required_action === 'CREATE_FRS_ACCOUNT')
  );
};
