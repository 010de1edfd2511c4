import { appGraphql } from '../graphql';

export const USER_TIER = appGraphql(`
  query vo_user_tier {
    vo_user_tier {
      isVipEligibility
      pointAccount {
        balance
      }
      tier {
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
        tierBenefit {
          pid
          autoWithdrawalEnabled
          pointSystemEnabled
          priorityHotlineEnabled
          birthdayPresentEnabled
          referralTrialEnabled
          autoWithdrawalLimit
          createdAt
          updatedAt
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
            id
            pid
            code
            name
            type
            description
            image
            tag
            priorityWeight
            specialProduct
            duration
            minAmount
            maxAmount
            minDepositAmount
            maxDepositAmount
            internalRemainingAmount
            externalRemainingAmount
            managementFeeRate
            startDate
            endDate
            createdAt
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
          }
        }
      }
    }
  }
`);

export const GET_VO_TIERS = appGraphql(`
  query {
    vo_tiers {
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
      tierBenefit {
        pid
        autoWithdrawalEnabled
        pointSystemEnabled
        priorityHotlineEnabled
        birthdayPresentEnabled
        referralTrialEnabled
        autoWithdrawalLimit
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
        createdAt
        updatedAt
      }
    }
  }
`);
