import { useMemo, useState } from 'react';
import type { useRefreshing } from '@/core/hooks';
import { convertToSellSectionData, matching, type FrsHolding } from '@/core/stock';
import type { WListStateProps } from '@/libs/ui';

/** What an account holds; only the own one tells what waits to be sold. */
export type Held = Omit<FrsHolding, 'pending_buy' | 'pending_sell'> & { pending_sell?: number | null };

/** What can be sold, as far as it matches what is looked for, under its titles. `isOffered` stays the same. */
export const useSellRows = (holdings: readonly Held[], isOffered: (holding: Held) => boolean) => {
  const [searchText, setSearchText] = useState('');
  const rows = useMemo(() => {
    const offered = holdings.filter(isOffered);
    const shown = searchText.trim() ? matching(offered, searchText) : offered;
    return convertToSellSectionData(shown).flatMap(({ title, data }) => [
      { kind: 'title' as const, title },
      ...data.map((stock) => ({ kind: 'stock' as const, stock })),
    ]);
  }, [holdings, isOffered, searchText]);
  return { rows, searchText, setSearchText };
};

export interface SellListing extends ReturnType<typeof useSellRows>, ReturnType<typeof useRefreshing> {
  isLimitOrder: boolean;
  state: WListStateProps['state'];
  retry: () => void;
  chooseStock: (code: string) => void;
}
