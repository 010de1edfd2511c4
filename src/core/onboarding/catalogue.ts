// What the configuration shows to new customers.
import { useMemo, useState } from 'react';
import { CollectionPath, DocumentPath, useFirestoreCollection, useSubscriberDocument } from '../cloud';

interface OnboardingProduct {
  /** "sa", "mf", "st" or another product. */
  type?: string;
  image?: string;
  name?: string;
  order?: number;
}

/** The products that a new customer can begin with, in their order. */
export const useOnboardingProducts = ({ hidesStocks }: { hidesStocks?: boolean }) => {
  const { data } = useFirestoreCollection<OnboardingProduct>(CollectionPath.onboarding_products, {
    orderBy: ['order', 'asc'],
  });
  return useMemo(() => data.filter(({ type }) => !hidesStocks || type !== 'st'), [data, hidesStocks]);
};

/** A list of stocks that a new customer may find interesting. */
export interface StockInterest {
  id?: string;
  /** The keys of two texts. */
  name?: string;
  tag?: string;
  /** The path of a drawing. */
  icon?: string;
  order?: number;
}

/** The lists in their order. They stay while the configuration names none. */
export const useStockInterests = () => {
  const { data } = useSubscriberDocument<{ categories: StockInterest[] }>(
    DocumentPath.config_stock_onboarding_categories,
  );
  const { categories } = data;
  const [known, setKnown] = useState<StockInterest[]>([]);
  if (categories?.length && categories !== known) setKnown(categories);
  return useMemo(() => known.toSorted((one, other) => (one.order ?? 0) - (other.order ?? 0)), [known]);
};
