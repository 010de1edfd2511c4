import { appGraphql } from '../graphql';
import { TIER_BENEFIT_FIELDS } from '../tier/documents';

export const GET_REFERRER_NAME = appGraphql(`
  query get_referrer($input: ReferrerInforInput) {
    get_referrer(input: $input) {
      name
    }
  }
`);

export const VALIDATE_REFERRAL_CODE = appGraphql(`
  query validate_referral_code_v2($referral_code: String) {
    validate_referral_code_v2(input: { referral_code: $referral_code }) {
      valid
      redirect_url
      invalid_code
      isPartnerCode
    }
  }
`);

export const APPLY_REFERRAL_CODE = appGraphql(`
  mutation apply_referral_code($input: ApplyReferralCodeInput) {
    apply_referral_code(input: $input) {
      id
      name
      first_name
      last_name
      trialTier {
        pid
        tier {
          code
          name
          type
          tierBenefit {
            ${TIER_BENEFIT_FIELDS}
            fsProductOffer {
              id
            }
            tsProductOffers {
              id
              pid
            }
          }
        }
      }
    }
  }
`);
