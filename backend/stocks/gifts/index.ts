/*
 * Answers the frs-stock queries and mutations about step rewards and free stock gifts. The
 * resolvers take the caller from the context, leave the rules to campaigns.ts and rewards.ts, and
 * shape the results for the schema with toRewardAsset, toGift and toCampaign. A refused claim
 * comes back as a failed status in a normal answer.
 */
import { callerOf, type Context } from '../../frame/context.ts';
import { defineDomain, type Resolvers } from '../../frame/domain.ts';
import type { Store } from '../../frame/store.ts';
import type { FreeStockGiftAsset } from '../../schema/generated/frs-stock.d.ts';
import { campaignsOf, candidatesOf, changeCampaign, claimGift, giftsOf, type Campaign } from './campaigns.ts';
import { claimReward, rewardsOf, STEPS, stepsFor, type Step } from './rewards.ts';

const SUCCESS = { status: 'success', message: null };

/**
 * A step's name serves as the id of its reward too, which is what claim_reward expects back.
 */
const toRewardAsset = (step: Step, { language }: Context) => {
  const { amount, done, todo, description } = STEPS[step];
  return {
    id: step,
    required_action: step,
    amount,
    description,
    claimed_message: done[language],
    claimable_message: done[language],
    in_progress_message: todo[language],
  };
};

type Gift = ReturnType<typeof giftsOf>[number];

/**
 * The amount is the campaign's worth, not quantity times price; it and the quantity stay null
 * until the gift is claimed.
 */
const toGift = ({ id, claim, campaign }: Gift, context: Context) => ({
  id,
  status: claim ? 'CLAIMED' : 'CLAIMABLE',
  amount: claim ? campaign.worth : null,
  quantity: claim?.quantity ?? null,
  gift_asset: toCampaign(campaign, context),
});

/**
 * The gift list stays empty here because toGift calls this function: filling it would make the two
 * call each other without end. free_stock_gift_assets puts the caller's gifts in afterwards.
 */
const toCampaign = (campaign: Campaign, context: Context): FreeStockGiftAsset => ({
  id: campaign.id,
  code: campaign.id,
  status: campaign.status,
  description: campaign.description[context.language],
  gift_received_list: [],
  free_stock_candidates: candidatesOf(context.store, campaign).map(({ stock, isAvailable }) => ({
    stock_asset_id: stock.id,
    is_available: isAvailable,
  })),
});

const resolvers: Resolvers<'frs-stock'> = {
  Query: {
    // The amount is a number of rewards, not money.
    count_stock_user_rewards: (_, { status }, context) => ({
      ...SUCCESS,
      amount: rewardsOf(context.store, callerOf(context)).filter((reward) => reward.status === status).length,
    }),
    get_stock_user_rewards: (_, __, context) => ({
      ...SUCCESS,
      rewards: rewardsOf(context.store, callerOf(context)).map(({ step, status }) => ({
        id: step,
        status,
        reward_asset: toRewardAsset(step, context),
      })),
    }),
    // Unlike get_stock_user_rewards, this leaves out steps already rewarded on a former account,
    // and the opening once that account has ended.
    get_stock_reward_assets: (_, __, context) => ({
      ...SUCCESS,
      reward_assets: stepsFor(context.store, callerOf(context)).map((step) => toRewardAsset(step, context)),
    }),
    free_stock_gift_assets: (_, __, context) => {
      const gifts = giftsOf(context.store, callerOf(context));
      return campaignsOf(context.store).map((campaign) => ({
        ...toCampaign(campaign, context),
        gift_received_list: gifts
          .filter((gift) => gift.campaign.id === campaign.id)
          .map((gift) => toGift(gift, context)),
      }));
    },
    free_stock_gift_received: (_, { gift_received_id }, context) => {
      const gift = giftsOf(context.store, callerOf(context)).find(({ id }) => id === gift_received_id);
      return gift ? toGift(gift, context) : null;
    },
  },
  Mutation: {
    // An unknown step, one not yet taken and one already claimed all get the same failure.
    claim_reward: (_, { user_reward_id }, context) =>
      claimReward(context.store, callerOf(context), user_reward_id)
        ? SUCCESS
        : { status: 'failed', message: 'stock.stock_gift.not_claimable' },
    claim_free_stock_gift: (_, { gift_received_id, specified_stock_id }, context) => {
      const { store } = context;
      const refusal = claimGift(store, callerOf(context), gift_received_id, specified_stock_id);
      // Read after the claim, so that a success shows the gift as CLAIMED with its quantity. An id
      // that isn't the caller's gives null.
      const gift = giftsOf(store, callerOf(context)).find(({ id }) => id === gift_received_id);
      return {
        status: refusal ? 'failed' : 'success',
        error_message: refusal,
        gift_received: gift ? toGift(gift, context) : null,
      };
    },
  },
};

/** What customers are given for their first steps with stocks. */
export const stockGifts = defineDomain({
  resolvers: { 'frs-stock': resolvers },
  // Slots are replaced as a whole and count claimed gifts too: with 2 claimed, a slot number of 3
  // leaves 1. An unknown campaign id changes nothing.
  controls: (store: Store) => ({
    /** Stops a campaign, or leaves fewer of its gifts. */
    changeCampaign: (changes: Pick<Campaign, 'id'> & Partial<Campaign>) => changeCampaign(store, changes),
  }),
});
