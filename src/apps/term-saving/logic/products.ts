import { useMemo } from 'react';
import {
  formattedOfferToProductSaving,
  isFlexible,
  isStillOffered,
  mergingTierSpecialOffer,
  mergingVipWhiteList,
  standInFor,
  useVipOffers,
  type SavingProductInfo,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';

const useTierBenefit = () => useAppSelector(({ userTier }) => userTier.tier?.tierBenefit);

/** The ordinary products, with the better ones of the customer's tier in their place. */
const useTierProducts = () => {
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

/** What this customer may choose from: a VIP's own products take their terms' places, too. */
export const useOfferedProducts = () => {
  const products = useTierProducts();
  const { whitelist } = useVipOffers();
  const specialProducts = useAppSelector(({ ts }) => ts.listSpecialProducts);
  const userId = useAppSelector(({ user }) => user?.id ?? '');
  const isVip = useAppSelector(({ userTier }) => userTier.isVipEligibility);
  return useMemo(
    () =>
      isVip
        ? mergingVipWhiteList(userId, whitelist.filter(isStillOffered), products, specialProducts)
        : products,
    [isVip, userId, whitelist, products, specialProducts],
  );
};

/**
 * Finds a product among everything that is sold, the customer's own offers first: links and banners name the ordinary
 * products, whose places these have taken.
 */
export const useFindProduct = () => {
  const all = useAppSelector(({ ts }) => ts.listProducts);
  const offered = useOfferedProducts();
  const tierOffers = useTierBenefit()?.tsProductOffers;
  return (wanted?: string): SavingProductInfo | undefined => {
    if (!wanted) return undefined;
    const isWanted = ({ pid }: SavingProductInfo) => pid === wanted;
    const product = offered.find(isWanted) ?? all.find(isWanted);
    if (!product) return tierOffers?.find(isWanted);
    if (product.specialProduct || offered.includes(product)) return product;
    return (isFlexible(product) ? offered.find(isFlexible) : standInFor(product, offered)) ?? product;
  };
};
