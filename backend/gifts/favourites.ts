// The cards that most gifts have come with, as the app shows them.
import { changeDocument, readDocument } from '../documents/index.ts';
import type { Store } from '../frame/store.ts';
import { allGifts } from './gifts.ts';
import { cardPath, findTheme } from './themes.ts';

const DOCUMENT = 'documents/gifting/popular_themes';
const SHOWN = 4;

const favourites = (store: Store) => {
  const counts = new Map<string, number>();
  for (const { themeId, claimableAt } of allGifts(store))
    if (themeId && claimableAt) counts.set(themeId, (counts.get(themeId) ?? 0) + 1);
  return [...counts]
    .toSorted(([, one], [, other]) => other - one)
    .slice(0, SHOWN)
    .map(([id, usedCount]) => ({
      id,
      categoryCode: findTheme(id)?.category.code,
      themeUrl: `{origin}${cardPath(id)}`,
      usedCount,
    }));
};

/** Whoever looks at the cards is told only of what has changed. */
export const showFavourites = (store: Store) => {
  const themes = favourites(store);
  const shown = readDocument<{ themes: typeof themes }>(store, DOCUMENT)?.themes;
  if (JSON.stringify(themes) !== JSON.stringify(shown)) changeDocument(store, DOCUMENT, { themes });
};
