import { useHoldsSavings, type useTierSpecialScheme } from '@/core/savings';

type Scheme = Pick<ReturnType<typeof useTierSpecialScheme>, 'canShowScheme' | 'fsProductTierOffer'>;

/** The tier's flexible offer, for customers who were referred and hold no savings yet. */
export const useFlexibleGift = ({ canShowScheme, fsProductTierOffer }: Scheme) => {
  const holdsSavings = useHoldsSavings();
  return !holdsSavings && canShowScheme && fsProductTierOffer?.pid ? fsProductTierOffer : undefined;
};
