import { appGraphql, type ResultOf } from '@/core/graphql';

export const GS_CAMPAIGN = appGraphql(`
  query gs_campaign($pid: String) {
    gs_campaign(input: { pid: $pid }) {
      hasTiers
      groupSize
      minAmount
      maxAmount
      groupCreationStartDate
      groupCreationEndDate
      product {
        duration
        interestRates {
          interestRate
        }
      }
      groupTiers {
        minThreshold
        matureInterestRate
      }
    }
  }
`);

export type CampaignTerms = NonNullable<ResultOf<typeof GS_CAMPAIGN>['gs_campaign']>;

export const GS_CAMPAIGN_IMAGE = appGraphql(`
  query gs_campaign($pid: String) {
    gs_campaign(input: { pid: $pid }) {
      image
      groupSize
    }
  }
`);
