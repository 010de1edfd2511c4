import { appGraphql } from '../graphql';
import { SAVING_PRODUCT_FIELDS } from '../savings/fields';

const TIER_FIELDS = `
  id
  pid
  code
  name
  type
  minThreshold
  maxThreshold
  isDefault
  createdAt
  updatedAt
` as const;

export const TIER_BENEFIT_FIELDS = `
  pid
  autoWithdrawalEnabled
  pointSystemEnabled
  priorityHotlineEnabled
  birthdayPresentEnabled
  referralTrialEnabled
  autoWithdrawalLimit
  createdAt
  updatedAt
` as const;

export const USER_TIER = appGraphql(`
  query vo_user_tier {
    vo_user_tier {
      isVipEligibility
      pointAccount {
        balance
      }
      tier {
        ${TIER_FIELDS}
        tierBenefit {
          ${TIER_BENEFIT_FIELDS}
          fsProductOffer {
            id
            interest_rate
            management_fee
            created_at
            property {
              featured_image
            }
          }
          fsProductSpecialOffer {
            id
            interest_rate
            management_fee
          }
          tsProductOffers {
            ${SAVING_PRODUCT_FIELDS}
            startDate
            matureInterestRate {
              pid
              type
              duration
              interestRate
            }
            interestRates {
              pid
              type
              duration
              interestRate
            }
            prematureInterestRates {
              pid
              type
              duration
              interestRate
            }
          }
        }
      }
    }
  }
`);

export const GET_VO_TIERS = appGraphql(`
  query {
    vo_tiers {
      ${TIER_FIELDS}
      tierBenefit {
        ${TIER_BENEFIT_FIELDS}
        fsProductOffer {
          id
        }
        tsProductOffers {
          id
          pid
          externalRemainingAmount
          internalRemainingAmount
          endDate
          startDate
          name
        }
      }
    }
  }
`);
