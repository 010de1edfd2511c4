import { useCallback } from 'react';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  FlashList,
  NavigationBar,
  priceTexts,
  SCREEN_PADDING_HORIZONTAL,
  STListTile,
  WListState,
  WStepTitle,
  WSubmitButton,
} from '@/libs/ui';
import { useFirstWatchList } from './useFirstWatchList';
import { useStocksOfCategory, type CategoryStock } from './useStocksOfCategory';

const ID = 'onboarding_stock_list_screen';
const LEAST = 3;

/** The stocks of the customer's first watch list. */
export const OnboardingStockListScreen = () => {
  const logEvent = useLogEvent();
  const { t } = useTranslation();
  const { categoryId, categoryName } = useRouteParams('OnboardingStockListScreen');
  const { stocks, state, load } = useStocksOfCategory(categoryId);
  const { picked, toggle, confirm, isSending } = useFirstWatchList();
  const isEnough = picked.length >= LEAST;

  const addStockToWatchList = useCallback(
    ({ id, name, code }: CategoryStock) => {
      logEvent('select_onboarding_item', {
        product_type: 'st',
        category_id: categoryId,
        category_name: categoryName,
        product_name: name,
        product_id: id,
        product_code: code,
      });
      if (id) toggle(id);
    },
    [categoryId, categoryName, toggle, logEvent],
  );

  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar testIDScreen={ID} />
      <FlashList
        data={stocks}
        extraData={picked}
        keyExtractor={({ code }) => code ?? ''}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingTop: 8 }}
        renderItem={({ item }) => (
          <STListTile
            logo={item.logo}
            leftTitle={item.code ?? ''}
            leftSubtitle={item.name}
            {...priceTexts(item)}
            isPicked={picked.includes(item.id ?? '')}
            accessibilityLabel={`${item.code}-in-onboarding`}
            onPress={() => addStockToWatchList(item)}
          />
        )}
        ListHeaderComponent={
          <Box marginBottom={8}>
            <WStepTitle
              title={t('onboarding_stock_list.title', { name: categoryName })}
              description={t('onboarding_stock_list.description')}
            />
          </Box>
        }
        ListEmptyComponent={
          <WListState
            state={state}
            emptyMessage={t('stock.st_no_search_result')}
            onRetry={load}
            testIDScreen={ID}
          />
        }
      />
      <WSubmitButton
        label={isEnough ? t('onboarding_stock_list.submit') : t('onboarding_stock_list.disable_submit')}
        accessibilityLabel="create_watch_list"
        disabled={!isEnough}
        loading={isSending}
        testIDScreen={ID}
        onPress={() => void confirm()}
      />
    </Box>
  );
};
