import { useEffect, useMemo } from 'react';
import { DocumentPath, useQueryDocument } from '@/core/cloud';
import {
  buySavings,
  useHoldsSavings,
  useSavings,
  useTierSpecialScheme,
  type SavingProductInfo,
} from '@/core/savings';
import { useAppSelector } from '@/core/state';
import { useLogEvent } from '@/core/tracking';
import { useLatest } from '@/core/utils';

/** What the configuration lays over a product; `image` is a picture's address. */
export interface PromotedProduct extends SavingProductInfo {
  image?: string;
}

/** The configured products in the list's order, each with what the configuration says of it. */
const promote = (products: SavingProductInfo[], entries: PromotedProduct[]): SavingProductInfo[] =>
  products.flatMap((product) => {
    const entry = entries.find(({ id }) => id === product.id);
    return entry ? [{ ...product, ...entry, icon: entry.image ?? '', description: entry.description }] : [];
  });

/** The promotions and the ordinary products with a term. */
export const useTermProducts = () => {
  const logEvent = useLogEvent();
  const { loadProductList, loading } = useSavings();
  const { canShowScheme } = useTierSpecialScheme();
  const holdsSavings = useHoldsSavings();
  const { listProducts, listNormalProducts } = useAppSelector(({ ts }) => ts);
  const { data, isAwaited } = useQueryDocument<{ ts_products: PromotedProduct[] }>(
    DocumentPath.configs_home_non_invested_content_config,
  );
  const entries = data.ts_products;

  const load = useLatest(loadProductList);
  useEffect(() => void load.current(), [load]);

  const isInvited = canShowScheme && !holdsSavings;
  const promotions = useMemo(
    () => (isInvited ? promote(listProducts, entries ?? []) : []),
    [isInvited, listProducts, entries],
  );
  // Whoever has saved with an earlier account has none.
  const hasPromotions = isInvited && (promotions.length > 0 || isAwaited || !listProducts.length);
  const others = useMemo(() => listNormalProducts.filter(({ type }) => type !== 'fs'), [listNormalProducts]);

  const choose = (product: SavingProductInfo) => {
    logEvent('select_onboarding_item', {
      product_type: 'sa',
      savings_term: product.type === 'fs' ? 'no-term' : product.name,
    });
    buySavings(product, 'ts');
  };
  return {
    hasPromotions,
    promotions,
    others,
    state: loading ? ('loading' as const) : ('failed' as const),
    retry: () => void loadProductList(),
    choose,
  };
};
