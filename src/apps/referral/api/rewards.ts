import { appGraphql } from '@/core/graphql';

export const GET_REWARD_TRANSACTIONS = appGraphql(`
  query get_reward_transaction {
    me {
      gift_chance
      reward_transactions {
        id
        transaction_type
        amount
        reward_amount
        description
        created_at
      }
    }
  }
`);

export const GET_PENDING_REFEREE_REWARD = appGraphql(`
  query {
    pending_referee_reward {
      referrerFullName
      expectedNextRewardFulfilledAt
      estimatedRewardAmount
      schemeId
    }
  }
`);
