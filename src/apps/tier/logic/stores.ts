export interface GiftStore {
  address?: string;
}

/** Without marks; "đ" is a letter of its own. */
const fold = (text: string) =>
  text
    .toLowerCase()
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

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
  const words = fold(keyword).split(' ');
  return stores.filter(({ address }) => !!address && words.some((word) => fold(address).includes(word)));
};
