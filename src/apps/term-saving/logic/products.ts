import { useMemo } from 'react';
import { formattedOfferToProductSaving, mergingTierSpecialOffer } from '@/core/savings';
import { useAppSelector } from '@/core/state';

const useTierBenefit = () => useAppSelector(({ userTier }) => userTier.tier?.tierBenefit);

/** What this customer may choose from: the ordinary products, with the better ones of the tier in their place. */
export const useOfferedProducts = () => {
  const products = useAppSelector(({ ts }) => ts.listNormalProducts);
  const amounts = useAppSelector(({ fs }) => fs.fsRemainingAmount);
  const benefit = useTierBenefit();
  return useMemo(() => {
    const { fsProductOffer, tsProductOffers } = benefit ?? {};
    const fsOffer = fsProductOffer?.interest_rate
      ? formattedOfferToProductSaving(fsProductOffer, amounts)
      : undefined;
    return mergingTierSpecialOffer(products, fsOffer, tsProductOffers);
  }, [products, amounts, benefit]);
};

/** Finds a product among everything that is sold, the customer's own offers first. */
export const useFindProduct = () => {
  const all = useAppSelector(({ ts }) => ts.listProducts);
  const offered = useOfferedProducts();
  return (pid?: string) => (pid ? [...offered, ...all].find((product) => product.pid === pid) : undefined);
};
