import { useCallback, useEffect, useEffectEvent } from 'react';
import { useVisits } from '@/core/hooks';
import { formatStockPrice, useSearchStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Box, SCREEN_PADDING_HORIZONTAL, STListTile, STText, useAnnounced, WListState } from '@/libs/ui';
import { openStock } from '../../logic/openStock';
import { NothingFound } from '../NothingFound';
import { describeChange } from '../PriceChange';

export interface STSearchLayoutProps {
  searchText: string;
  refreshing: boolean;
  onRefreshFinish: () => void;
}

const open = openStock('STDiscoveryScreen');

/** The stocks whose code or name holds the text. */
export const STSearchLayout = ({ searchText, refreshing, onRefreshFinish }: STSearchLayoutProps) => {
  const { t } = useTranslation();
  const [search, { data, loading, isFailed }] = useSearchStock();
  useVisits(useCallback(() => void search(searchText), [search, searchText]));
  const refresh = useEffectEvent(() => void search(searchText).finally(onRefreshFinish));
  useEffect(() => {
    if (refreshing) refresh();
  }, [refreshing]);

  const count = data.length ? `${data.length} ${t('stock.st_search_result', { count: data.length })}` : '';
  useAnnounced(loading ? '' : count);
  return (
    <Box paddingHorizontal={SCREEN_PADDING_HORIZONTAL}>
      <STText marginBottom={16} color={themeColors.text60}>
        {loading ? t('stock.st_searching') : count}
      </STText>
      {data.map(({ code, name, logo, price_data }) => (
        <STListTile
          key={code}
          accessibilityLabel={`${code}-in-search-layout`}
          logo={logo}
          leftTitle={code ?? ''}
          leftSubtitle={name}
          rightTitle={formatStockPrice(price_data?.latest_price)}
          rightSubtitle={describeChange(price_data?.change, price_data?.percentage_change)}
          isNegative={(price_data?.change ?? 0) < 0}
          onPress={() => open(code ?? '')}
        />
      ))}
      {data.length ? (
        <STText size={12} lineHeight={16} textAlign="center" color={themeColors.text40}>
          {t('stock.st_pricex1000')}
        </STText>
      ) : null}
      {loading || data.length ? null : isFailed ? (
        <WListState state="failed" onRetry={() => void search(searchText)} testIDScreen="stock_search" />
      ) : (
        <NothingFound />
      )}
    </Box>
  );
};
