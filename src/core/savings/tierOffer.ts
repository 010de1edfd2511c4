import { useState } from 'react';
import { DocumentPath, useSubscriberDocument } from '../cloud';
import { useWQuery } from '../graphql';
import { useAppSelector } from '../state';
import type { FSOffer } from '../state/slices/fs';
import { keepCustomerTier, USER_TIER } from '../tier';
import { formattedOfferToProductSaving } from './products';

/** Whether somebody has referred the customer: then the referral promotions apply. */
export const useIsReferred = () => useAppSelector(({ user }) => Boolean(user?.referred_code));

/** The flexible offer of the customer's tier as a product, and whether referral promotions apply. */
export const useTierSpecialScheme = () => {
  const canShowScheme = useIsReferred();
  const [offer, setOffer] = useState<FSOffer>();
  const { data: limits } = useSubscriberDocument<{ offerDepositLimit: number }>(
    DocumentPath.configs_customer_tiering,
  );
  const { loading, refetch } = useWQuery(USER_TIER, {
    onCompleted: ({ vo_user_tier }) => {
      const tier = keepCustomerTier(vo_user_tier);
      if (tier?.tierBenefit?.fsProductOffer) setOffer(tier.tierBenefit.fsProductOffer);
    },
  });
  const limit = limits.offerDepositLimit ?? 0;
  const fsProductTierOffer = formattedOfferToProductSaving(offer, {
    remaining_amount: limit,
    limit_savings_amount: limit,
  });
  return { fsProductTierOffer, loading, refetch, canShowScheme };
};
