import { useEffect, useState } from 'react';
import { useQueryDocument, DocumentPath } from '@/core/cloud';
import { push, useRouteParams } from '@/core/navigation';
import { findStocks } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  FlashList,
  Image,
  priceTexts,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  STListTile,
  STSafeAreaView,
  STSearchHeader,
  STText,
  STTextWithReadMore,
  WListState,
} from '@/libs/ui';
import { useStockListOf, type StockListOf } from '../../api/category';
import { NothingFound } from '../../components/NothingFound';

const useCategory = () => {
  const { item, categoryId, hotCategory } = useRouteParams('STCategoryScreen');
  const { category, state, load } = useStockListOf({
    id: (item?.id || categoryId) ?? undefined,
    isHot: hotCategory,
  });
  useEffect(() => void load(), [load]);
  const [searchText, setSearchText] = useState('');
  return {
    category,
    state,
    load,
    isHot: !!hotCategory,
    name: (categoryId ? category?.name : undefined) ?? item?.name,
    stocks: findStocks(category?.list ?? [], searchText),
    searchText,
    setSearchText,
    openStock: (code: string) =>
      push('STStockDetailScreen', { code, fromScreen: `category_${item?.name ?? ''}` }),
  };
};

const Issuers = ({ issuers }: { issuers: NonNullable<StockListOf['fund_issuers']> }) => (
  <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 24 }}>
    {issuers.map((issuer) => (
      <Box key={issuer.id} flexDirection="row" alignItems="center" gap={8}>
        <Image
          source={{ uri: issuer.featured_image ?? undefined }}
          width={48}
          height={48}
          borderRadius={24}
          resizeMode="cover"
          useFastImage
        />
        <STText bold>{issuer.code}</STText>
      </Box>
    ))}
  </ScrollView>
);

/** When the list was last looked at, as its editors say. */
const UpdateDate = ({ isHot }: { isHot: boolean }) => {
  const { t } = useTranslation();
  const { data } = useQueryDocument<{
    hot_category_updated_date?: string;
    mf_category_updated_date?: string;
  }>(DocumentPath.stock_category_updated_date);
  const date = isHot ? data?.hot_category_updated_date : data?.mf_category_updated_date;
  return date ? <STText fontStyle="italic">{`${t('stock.st_update_date_label')} ${date}`}</STText> : null;
};

interface AboutProps {
  category: StockListOf;
  isHot: boolean;
  /** What a search has found. */
  count?: number;
}

const About = ({ category, isHot, count }: AboutProps) => {
  const { t, tx } = useTranslation();
  const issuers = category.fund_issuers ?? [];
  return (
    <Box gap={12} marginBottom={16}>
      {category.description ? (
        <STTextWithReadMore
          size={12}
          lineHeight={16}
          maxNumberOfLine={2}
          readMoreText="stock.st_read_more"
          readLessText="stock.st_collapse"
        >
          {tx(category.description)}
        </STTextWithReadMore>
      ) : null}
      {count ? (
        <STText color={themeColors.text60}>{`${count} ${t('stock.st_search_result', { count })}`}</STText>
      ) : null}
      {issuers.length ? <Issuers issuers={issuers} /> : null}
      {issuers.length || isHot ? <UpdateDate isHot={isHot} /> : null}
    </Box>
  );
};

/** One list of stocks, with what it is about. */
export const STWSCategoryScreen = () => {
  const { t } = useTranslation();
  const { category, state, load, isHot, name, stocks, searchText, setSearchText, openStock } = useCategory();
  const place = isHot ? 'hot-category' : category?.id;
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={8}>
        <STSearchHeader
          title={name ?? t('stock.st_hot_category_section_title')}
          searchText={searchText}
          onChangeSearchText={setSearchText}
          onCloseSearch={() => setSearchText('')}
        />
      </Box>
      <FlashList
        data={stocks}
        keyExtractor={({ code }) => code ?? ''}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 80 }}
        renderItem={({ item }) => (
          <STListTile
            logo={item.logo}
            leftTitle={item.code ?? ''}
            leftSubtitle={item.name}
            {...priceTexts(item)}
            accessibilityLabel={`${item.code}-in-${place}`}
            onPress={() => openStock(item.code ?? '')}
          />
        )}
        ListHeaderComponent={
          category && (
            <About category={category} isHot={isHot} count={searchText.trim() ? stocks.length : undefined} />
          )
        }
        ListEmptyComponent={
          state === 'read' ? (
            <NothingFound />
          ) : (
            <WListState state={state} onRetry={() => void load()} testIDScreen="stock_category" />
          )
        }
        ListFooterComponent={
          stocks.length ? (
            <STText size={12} lineHeight={16} textAlign="center" color={themeColors.text40}>
              {t('stock.st_pricex1000')}
            </STText>
          ) : null
        }
      />
    </STSafeAreaView>
  );
};
