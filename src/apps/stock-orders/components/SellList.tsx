import { memo, useState } from 'react';
import { DECIMAL_NUMBER } from '@/core/constants/stock';
import {
  EMPTY_CODE,
  formatAmount,
  formatDong,
  formatPercentChange,
  formatStockQuantity,
  withShareUnit,
} from '@/core/stock';
import { useTranslation, type TextKey } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  FlashList,
  STHeaderSection,
  STListTile,
  STSafeAreaView,
  STSearchHeader,
  STText,
  STTooltipLayout,
  useAnnouncedMatches,
  WListState,
} from '@/libs/ui';
import type { Held, SellListing } from '../logic/sellRows';

const ID = 'st_sell_listing';

type Section = 'sellable' | 'incoming';
const sectionOf = (title: string): Section => (title.includes('incoming') ? 'incoming' : 'sellable');

interface StockRowProps {
  stock: Held & { disabled: boolean };
  isLimitOrder: boolean;
  onPress: (code: string) => void;
}

const StockRow = memo(({ stock, isLimitOrder, onPress }: StockRowProps) => {
  // The unit follows the language.
  useTranslation();
  const { code, logo, quantity, sellable_quantity, price_data, disabled } = stock;
  const inShares = (shares: number | null) =>
    isLimitOrder ? formatAmount(shares) : formatStockQuantity(shares, true, DECIMAL_NUMBER);
  const { growth_amount: gain, growth_rate: rate } = price_data?.total_growth ?? {};
  return (
    <STListTile
      accessibilityLabel={`${code}-in-sell-stock-listing`}
      logo={logo}
      leftTitle={code ?? ''}
      leftSubtitle={
        <STText size={12} lineHeight={16}>
          {inShares(sellable_quantity)}
          <STText size={12} lineHeight={16} color={themeColors.text40}>
            {` | ${withShareUnit(inShares(quantity))}`}
          </STText>
        </STText>
      }
      rightTitle={formatDong(price_data?.total_current_value)}
      rightSubtitle={` ${formatDong(Math.abs(Math.round(gain ?? 0)))} (${formatPercentChange(rate)})`}
      isNegative={(rate ?? 0) < 0}
      disabled={disabled}
      onPress={() => onPress(code ?? '')}
    />
  );
});

interface SellListProps {
  title: string;
  listing: SellListing;
}

/** What an account holds and can sell. */
export const SellList = ({ title, listing }: SellListProps) => {
  const { t, tx } = useTranslation();
  const { isLimitOrder, state, rows, searchText, setSearchText, retry, chooseStock } = listing;
  const found = rows.filter((row) => row.kind === 'stock' && row.stock.code !== EMPTY_CODE);
  useAnnouncedMatches(searchText, state === 'read' ? found.length : undefined);
  const [explained, setExplained] = useState<Section>();
  const explanation = (section: Section): TextKey =>
    `stock.sell_stock_listing.${isLimitOrder ? 'ws' : 'frs'}_${section}_description`;
  return (
    <STSafeAreaView edges={['top']}>
      <Box paddingHorizontal={24} paddingTop={12} paddingBottom={16}>
        <STSearchHeader
          title={title}
          searchText={searchText}
          onChangeSearchText={setSearchText}
          onCloseSearch={() => setSearchText('')}
        />
      </Box>
      {state === 'read' ? (
        <FlashList
          data={rows}
          getItemType={({ kind }) => kind}
          keyExtractor={(row) => (row.kind === 'title' ? row.title : `stock-${row.stock.code}`)}
          keyboardDismissMode="on-drag"
          contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 96 }}
          refreshing={listing.refreshing}
          onRefresh={listing.handleRefreshing}
          renderItem={({ item }) => {
            if (item.kind === 'title') {
              return (
                <Box paddingVertical={16}>
                  <STHeaderSection
                    title={tx(item.title)}
                    isTooltip
                    openTooltip={() => setExplained(sectionOf(item.title))}
                  />
                </Box>
              );
            }
            if (item.stock.code === EMPTY_CODE || !('disabled' in item.stock)) {
              return (
                <STText textAlign="center" color={themeColors.text70} marginBottom={16}>
                  {t(
                    searchText.trim()
                      ? 'stock.st_no_search_result'
                      : 'stock.sell_stock_listing.empty_sellable_stock_label',
                  )}
                </STText>
              );
            }
            return <StockRow stock={item.stock} isLimitOrder={isLimitOrder} onPress={chooseStock} />;
          }}
        />
      ) : (
        <WListState state={state} onRetry={retry} paddingHorizontal={24} testIDScreen={ID} />
      )}
      <STTooltipLayout
        visible={!!explained}
        title={`stock.sell_stock_listing.${explained ?? 'sellable'}_label`}
        description={explanation(explained ?? 'sellable')}
        onClose={() => setExplained(undefined)}
      />
    </STSafeAreaView>
  );
};
