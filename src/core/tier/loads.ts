import { DocumentPath, followDocument } from '../cloud';
import { Config } from '../config';
import { client, type ResultOf } from '../graphql';
import { store } from '../state';
import {
  updateCustomerTieringEnableFlag,
  updateTiers,
  updateUserTierInfo,
  updateVipEligibility,
  type CustomerTier,
} from '../state/slices/userTier';
import { showApiError } from '../toast';
import { foldFee } from '../utils';
import { GET_VO_TIERS, USER_TIER } from './documents';

const setIsEnabled = (isEnabled: boolean) => {
  store.dispatch(updateCustomerTieringEnableFlag(isEnabled));
};

interface TierSwitches {
  isEnabled?: boolean;
  isEnabledPrelive?: boolean;
}

const takeSwitches = ({ isEnabled, isEnabledPrelive }: TierSwitches = {}) => {
  if (Config.RN_PRELIVE_FLAG === 'true') setIsEnabled(!!isEnabledPrelive);
  else if (isEnabled !== undefined) setIsEnabled(isEnabled);
};

/** Keeps in the store whether customers see their tier. */
export const initGetCustomerTieringEnableFlag = () =>
  followDocument(DocumentPath.configs_customer_tiering, takeSwitches, () => setIsEnabled(false));

const withFeesFolded = (tier: CustomerTier | null | undefined): CustomerTier | null => {
  if (!tier?.tierBenefit) return tier ?? null;
  const { fsProductOffer, fsProductSpecialOffer } = tier.tierBenefit;
  return {
    ...tier,
    tierBenefit: {
      ...tier.tierBenefit,
      fsProductOffer: fsProductOffer && foldFee(fsProductOffer),
      fsProductSpecialOffer: fsProductSpecialOffer && foldFee(fsProductSpecialOffer),
    },
  };
};

type TierAnswer = ResultOf<typeof USER_TIER>['vo_user_tier'];

/** Keeps what the server told of the customer's tier, and gives the tier with what its offers earn. */
export const keepCustomerTier = (answer: TierAnswer | undefined): CustomerTier | null => {
  const tier = withFeesFolded(answer?.tier as CustomerTier | undefined);
  // Whoever has no account for points has none yet.
  const pointAccount = answer && (answer.pointAccount ?? { balance: 0 });
  store.dispatch(updateUserTierInfo({ tier, pointAccount }));
  store.dispatch(updateVipEligibility(!!answer?.isVipEligibility));
  return tier;
};

/** Loads the customer's tier and points, and gives them as the server answered; nothing when that fails. */
export const initCustomerTier = async () => {
  try {
    const { data } = await client.query({ query: USER_TIER });
    keepCustomerTier(data?.vo_user_tier);
    return data?.vo_user_tier;
  } catch (error) {
    showApiError(error);
    return undefined;
  }
};

/** Loads what all tiers offer. */
export const initGetListTier = async (): Promise<void> => {
  try {
    const { data } = await client.query({ query: GET_VO_TIERS });
    store.dispatch(updateTiers((data?.vo_tiers ?? []) as CustomerTier[]));
  } catch {
    // The voucher store then counts every gift as one for everybody.
  }
};
