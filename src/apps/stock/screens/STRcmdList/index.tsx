import { useEffect, useState } from 'react';
import { RcmdCardType } from '@/core/constants/stock';
import { useSettled } from '@/core/hooks';
import { navigate } from '@/core/navigation';
import { findStocks } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import {
  Box,
  FlashList,
  SCREEN_PADDING_HORIZONTAL,
  STPriceExplain,
  STSafeAreaView,
  STSearchHeader,
  STText,
  WListState,
} from '@/libs/ui';
import { useRecommendations, type Recommendation } from '../../api/discovery';
import { STRecommendationCardItem } from '../../components/discovery/STRecommendationCardItem';
import { NothingFound } from '../../components/NothingFound';

const FROM = 'STRcmdList';
/** The pause after which a search counts as made, in ms. */
const PAUSE = 400;

const named = (recommendation: Recommendation) => ({
  ...recommendation,
  code: recommendation.stockCode,
  name: recommendation.stockName,
});

const useRcmdList = () => {
  const logEvent = useLogEvent();
  const { getRecommendations, recommendations, recommendationState: state } = useRecommendations();
  useEffect(() => void getRecommendations(), [getRecommendations]);

  const [searchText, setSearchText] = useState('');
  const keyword = useSettled(searchText, PAUSE);
  useEffect(() => {
    if (keyword) logEvent('stock_rcmd_list_search', { keyword });
  }, [keyword, logEvent]);

  const open = ({ stockCode, targetPrice, expectation }: Recommendation) => {
    logEvent('stock_view_rcmd_detail', {
      stock_code: stockCode,
      target_price: targetPrice ?? 0,
      expected_return: expectation ?? 0,
      from_screen: FROM,
    });
    // The third tab tells what the stock is worth.
    navigate('STStockDetailScreen', { code: stockCode, fromScreen: FROM, tabIndex: 2 });
  };
  const found = findStocks((recommendations ?? []).map(named), searchText);
  return { found, state, load: getRecommendations, searchText, setSearchText, open };
};

const Gap = () => <Box height={16} />;

/** All stocks that analysts write about, with what they advise. */
export const STRcmdList = () => {
  const { t } = useTranslation();
  const { found, state, load, searchText, setSearchText, open } = useRcmdList();
  const isSearched = !!searchText.trim();
  return (
    <STSafeAreaView edges={['top', 'left', 'right']}>
      <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL} paddingVertical={8}>
        <STSearchHeader
          title={t('stock.rcmd_screen.recommend_label')}
          searchText={searchText}
          onChangeSearchText={setSearchText}
          onCloseSearch={() => setSearchText('')}
        />
      </Box>
      <FlashList
        data={found}
        keyExtractor={({ stockCode }) => stockCode}
        renderItem={({ item }) => (
          <STRecommendationCardItem {...item} cardType={RcmdCardType.FULL_WIDTH} onPress={() => open(item)} />
        )}
        ItemSeparatorComponent={Gap}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 80 }}
        ListHeaderComponent={
          <Box marginBottom={16}>
            <STText>{t('stock.rcmd_screen.rcmd_list_label')}</STText>
            {isSearched && found.length ? (
              <STText
                color={themeColors.text60}
              >{`${found.length} ${t('stock.st_search_result', { count: found.length })}`}</STText>
            ) : null}
          </Box>
        }
        ListEmptyComponent={
          state === 'read' ? (
            <NothingFound />
          ) : (
            <WListState state={state} onRetry={() => void load()} testIDScreen="stock_rcmd_list" />
          )
        }
        ListFooterComponent={
          found.length ? (
            <Box marginTop={16}>
              <STPriceExplain />
            </Box>
          ) : null
        }
      />
    </STSafeAreaView>
  );
};
