import { memo, useCallback, useState } from 'react';
import { STSortDownIcon } from '@/assets/icons/STSortDownIcon';
import { STSortUpIcon } from '@/assets/icons/STSortUpIcon';
import { useCursorList, useDebounced } from '@/core/hooks';
import { goBack, navigate, push, useRouteParams } from '@/core/navigation';
import { formatPercentChange } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { showApiError } from '@/core/toast';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  FlashList,
  SCREEN_PADDING_HORIZONTAL,
  STSafeAreaView,
  STSearchHeader,
  STStockLogo,
  STText,
  TouchArea,
  usePagedList,
} from '@/libs/ui';
import { askFirstStocks, type FirstStock } from '../api/firstStock';

const COLUMNS = 3;
const GAP = 8;
const SEARCH_PAUSE = 800;
const LOG_PAUSE = 2000;

const YearChange = ({ percent }: { percent: number }) => {
  const isRise = percent > 0;
  const Sign = isRise ? STSortUpIcon : STSortDownIcon;
  const color = isRise ? themeColors.positive100 : themeColors.destructiveText;
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      gap={4}
      paddingHorizontal={8}
      paddingVertical={2}
      borderRadius={10}
      backgroundColor={isRise ? themeColors.positive5 : themeColors.destructive5}
    >
      <Sign width={10} height={10} color={color} />
      <STText semiBold size={12} lineHeight={16} color={color}>
        {formatPercentChange(percent)}
      </STText>
    </Box>
  );
};

const Item = memo(({ item, onPress }: { item: FirstStock; onPress: (stock: FirstStock) => void }) => {
  const change = item.trading_info?.per_change_y;
  return (
    <TouchArea
      accessibilityLabel="press-stock-list-item"
      marginHorizontal={GAP / 2}
      marginBottom={GAP}
      alignItems="center"
      gap={8}
      padding={12}
      borderRadius={16}
      backgroundColor={themeColors.primary5}
      onPress={() => onPress(item)}
    >
      <STStockLogo logo={item.logo} size={48} />
      <STText bold>{item.code}</STText>
      {typeof change === 'number' ? <YearChange percent={change} /> : null}
    </TouchArea>
  );
});

const keyOf = ({ id, code }: FirstStock) => id ?? code ?? '';

interface FoundProps {
  keyword: string;
  onPick: (stock: FirstStock) => void;
}

/** What one search finds: another one is another list, so that none stands under the text of the next. */
const Found = ({ keyword, onPick }: FoundProps) => {
  const { t } = useTranslation();
  const list = useCursorList<FirstStock>(
    async (after) => {
      const skip = Number(after ?? 0);
      const { data, error } = await askFirstStocks(keyword, skip);
      if (error) showApiError(error);
      const page = data?.on_boarding_stock_assets;
      if (!page) return undefined;
      const nodes = page.stock_assets ?? [];
      return {
        nodes,
        page_info: { has_next_page: page.has_next, end_cursor: `${skip + nodes.length}` },
      };
    },
    { isReadOnce: true },
  );
  const renderItem = useCallback(
    ({ item }: { item: FirstStock }) => <Item item={item} onPress={onPick} />,
    [onPick],
  );
  const { ItemSeparatorComponent: _, ...paged } = usePagedList({
    pages: list,
    emptyMessage: t('stock.st_no_search_result'),
    testIDScreen: 'st_onboarding_stock_listing',
  });
  return (
    <FlashList
      {...paged}
      contentContainerStyle={{
        ...paged.contentContainerStyle,
        paddingHorizontal: SCREEN_PADDING_HORIZONTAL - GAP / 2,
      }}
      data={list.rows ?? []}
      numColumns={COLUMNS}
      keyExtractor={keyOf}
      renderItem={renderItem}
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
    />
  );
};

const useSearch = () => {
  const logEvent = useLogEvent();
  const [text, setText] = useState('');
  const [keyword, setKeyword] = useState('');
  const search = useDebounced((typed: string) => setKeyword(typed.trim()), SEARCH_PAUSE);
  const log = useDebounced(
    (keyword: string) => logEvent('stock_onboarding_list_search', { keyword }),
    LOG_PAUSE,
  );
  const change = (next: string) => {
    setText(next);
    search(next);
    log(next);
  };
  return { text, change, keyword };
};

/** Stocks to begin with, of which the customer picks one. */
export const STOnboardingStockListing = () => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const {
    shouldRedirectToStock,
    shouldFocusSearch,
    isFromOnboarding = false,
  } = useRouteParams('STOnboardingStockListing') ?? {};
  const { text, change, keyword } = useSearch();
  const pick = useCallback(
    ({ code, trading_info }: FirstStock) => {
      const perChangeY = trading_info?.per_change_y ?? undefined;
      const fromScreen = 'STOnboardingStockListing';
      logEvent('stock_select_stock', { from_screen: fromScreen, stock_code: code, PerChangeY: perChangeY });
      if (isFromOnboarding) push('STStockDetailScreen', { code: code ?? '', fromScreen });
      else push('STOnboardingFomo', { code: code ?? '', perChangeY });
    },
    [isFromOnboarding, logEvent],
  );
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={12} gap={8}>
        <STSearchHeader
          title={t('stock.onboarding_fomo.choose_stock')}
          autoFocus={shouldFocusSearch}
          searchText={text}
          onChangeSearchText={change}
          onCloseSearch={() => change('')}
          onBackPress={() => (shouldRedirectToStock ? navigate('STStockLaunchScreen') : goBack())}
        />
        <STText color={themeColors.text80}>{t('stock.onboarding_fomo.choose_stock_description')}</STText>
      </Box>
      <Found key={keyword} keyword={keyword} onPick={pick} />
    </STSafeAreaView>
  );
};
