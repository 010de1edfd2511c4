import { useState } from 'react';
import { useLazyWSQuery } from '@/core/graphql';
import { navigate } from '@/core/navigation';
import { GET_HOT_STOCK_CATEGORY, useWatchList, type WatchListStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { priceTexts, STListTile } from '@/libs/ui';
import { useGuideLoad } from '../../logic/guide/steps';
import { useProductPress } from '../../logic/useProductPress';
import { Suggestions } from './Suggestions';

const FIRST_LIST = { variables: { limit: 1, skip: 0 } };
const SHOWN = 5;

const useStocks = () => {
  const [readHot, hot] = useLazyWSQuery(GET_HOT_STOCK_CATEGORY);
  const { getWatchListCategories } = useWatchList();
  const [followed, setFollowed] = useState<readonly WatchListStock[]>([]);
  const readFollowed = async () => {
    const { data } = await getWatchListCategories(FIRST_LIST);
    if (data) setFollowed(data.watch_list_categories?.categories?.[0]?.stocks ?? []);
  };
  useGuideLoad(() => Promise.all([readHot(), readFollowed()]), hot.loading);
  const isFollowed = followed.length > 0;
  const hotStocks = hot.data?.get_hot_stock_category?.category?.list ?? [];
  return { isFollowed, stocks: (isFollowed ? followed : hotStocks).slice(0, SHOWN) };
};

/** The stocks on the customer's first watch list, or those that have risen most. */
export const SuggestStock = () => {
  const { t } = useTranslation();
  const { isFollowed, stocks } = useStocks();
  const { handleProductPress } = useProductPress();
  const logEvent = useLogEvent();
  if (!stocks.length) return null;
  const open = (code: string) => {
    logEvent('view_item', { product_type: 'st', section: isFollowed ? 'home_favorite' : 'home_suggestion' });
    navigate('STStockDetailScreen', { code, fromScreen: 'category_' });
  };
  return (
    <Suggestions
      title={t(isFollowed ? 'stock_suggest.stock_watch_list' : 'stock_suggest.stock_hot')}
      more={{ label: t('stock_suggest.see_all'), onPress: () => handleProductPress({ type: 'st' }) }}
    >
      {stocks.map((stock) => (
        <STListTile
          key={stock.code}
          logo={stock.logo}
          leftTitle={stock.code ?? ''}
          leftSubtitle={stock.name}
          {...priceTexts(stock)}
          accessibilityLabel={
            isFollowed ? 'go-to-stock-detail-from-watching-list-item' : `${stock.code}-in-hot-category`
          }
          onPress={() => open(stock.code ?? '')}
        />
      ))}
    </Suggestions>
  );
};
