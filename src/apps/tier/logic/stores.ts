import { foldText } from '@/core/utils';

export interface GiftStore {
  address?: string;
}

/** The shops of a gift; none when the text holds no list. */
export const readStores = (office?: string | null): GiftStore[] => {
  try {
    const stores: unknown = JSON.parse(office || '[]');
    return Array.isArray(stores) ? stores : [];
  } catch {
    return [];
  }
};

/** The shops whose address holds any of the words. */
export const findStore = (keyword: string, stores: GiftStore[]) => {
  if (!keyword) return [];
  const words = foldText(keyword).split(' ');
  return stores.filter(({ address }) => !!address && words.some((word) => foldText(address).includes(word)));
};
