import { appGraphql, type ResultOf } from '@/core/graphql';

export const GET_TOTAL_FULFILLED_REWARD = appGraphql(`
  query {
    referrals_v4(input: { page: 1, limit: 1, filter: { statuses: ["FULFILLED", "PARTIAL_FULFILLED"] } }) {
      total
    }
  }
`);

export const GET_TOTAL_PENDING_REWARD = appGraphql(`
  query {
    referrals_v4(input: { page: 1, limit: 1, filter: { statuses: ["PENDING"] } }) {
      total
    }
  }
`);

export const GET_TOTAL_FAILED_REWARD = appGraphql(`
  query {
    referrals_v4(input: { page: 1, limit: 1, filter: { statuses: ["FAILED"] } }) {
      total
    }
  }
`);

export const GET_REFERRALS = appGraphql(`
  query get_referrals($input: GetReferralV4sInput) {
    referrals_v4(input: $input) {
      total
      totalReferralsRewardsAmount
      limit
      page
      docs {
        refereeInfo {
          id
          fullName
          phone
          email
          avatar
          createdAt
        }
        totalRewardsAmount
        status
        expectedFirstFulfilledAt
        latestFulfilledAt
        failedAt
        createdAt
      }
    }
  }
`);

export const GET_REFERRAL_DETAIL = appGraphql(`
  query referral_detail($input: GetReferralDetailInput) {
    referral_detail(input: $input) {
      refereeFirstInvestmentAt
      rewardPeriods {
        status
        rewardAmount
        fulfilledAt
        expectedFulfilledAt
        failedAt
        notes
      }
      refereeInfo {
        id
        fullName
        phone
        email
        avatar
        createdAt
      }
    }
  }
`);

type Present<Value> = NonNullable<Value>;

export type Referral = Present<Present<ResultOf<typeof GET_REFERRALS>['referrals_v4']>['docs']>[number];
export type RewardPeriod = Present<
  Present<ResultOf<typeof GET_REFERRAL_DETAIL>['referral_detail']>['rewardPeriods']
>[number];
