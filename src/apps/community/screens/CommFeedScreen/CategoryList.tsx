/*
 * Draws the row of news categories and keeps the choice in the store, where the feed screen picks
 * it up to filter its lists. The categories are read on a visit if the store has none yet, and
 * then shared through the store.
 */
import { useCallback } from 'react';
import { useVisits } from '@/core/hooks';
import { store, useAppDispatch, useAppSelector } from '@/core/state';
import { setCategories, updateSelectedCategory } from '@/core/state/slices/discourse';
import { themeColors } from '@/core/theme';
import { SCREEN_PADDING_HORIZONTAL, ScrollView, Text, TouchArea } from '@/libs/ui';
import { fetchCommunityCategories } from '../../api/forum/news';

/** One category at a time, or all of them. */
export const CategoryList = () => {
  const dispatch = useAppDispatch();
  const { categories, selectedCategory } = useAppSelector((state) => state.discourse);
  const load = useCallback(() => {
    // The store is asked directly instead of using `categories` from the render, so `load` depends
    // on `dispatch` alone and stays the same function when the categories arrive. A failed read
    // leaves the list empty, and a later visit tries again.
    if (store.getState().discourse.categories.length) return;
    fetchCommunityCategories().then(
      (read) => dispatch(setCategories(read)),
      () => undefined,
    );
  }, [dispatch]);
  useVisits(load);
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={{ flexGrow: 0 }}
      contentContainerStyle={{ gap: 8, paddingVertical: 12, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
    >
      {categories.map((category) => {
        // Without a selection the right side is undefined and no tab is marked. Pressing the
        // marked tab stores null, which brings back all categories.
        const isChosen = category.id === selectedCategory?.id;
        return (
          <TouchArea
            isChosen={isChosen}
            key={category.id}
            paddingVertical={6}
            paddingHorizontal={14}
            borderRadius={100}
            accessibilityLabel={`category-tab-${category.slug}`}
            backgroundColor={isChosen ? themeColors.primary100 : themeColors.primary10}
            onPress={() => dispatch(updateSelectedCategory(isChosen ? null : category))}
          >
            <Text semiBold color={isChosen ? themeColors.iconInButton : themeColors.primary100}>
              {category.name}
            </Text>
          </TouchArea>
        );
      })}
    </ScrollView>
  );
};
