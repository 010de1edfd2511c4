import { useState, type ReactElement } from 'react';
import { LABEL_DEFAULT_VALUE } from '@/core/constants';
import { formatPercentChange, formatStockPrice } from '@/core/stock/numbers';
import { themeColors } from '@/core/theme';
import { Box } from '../../atoms/Box';
import { FlashList } from '../../atoms/FlashList';
import { RefreshControl } from '../../atoms/RefreshControl';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { STListTile, type STListTileProps } from '../STListTile';
import { STText } from '../STText';

const Unknown = () => (
  <STText size={12} lineHeight={16} color={themeColors.text60}>
    {LABEL_DEFAULT_VALUE}
  </STText>
);

export interface PricedStock {
  code?: string | null;
  name?: string | null;
  logo?: string | null;
  price_data?: {
    latest_price?: number | null;
    change?: number | null;
    previous_close?: number | null;
    percentage_change?: number | null;
  } | null;
}

/** How far the price is from the last close; not every service says it itself. */
const changeOf = ({ change, latest_price, previous_close }: NonNullable<PricedStock['price_data']>) =>
  change ?? (latest_price && previous_close ? latest_price - previous_close : undefined);

/** The price and the day's change of a stock, for its `STListTile`. What isn't known neither rises nor falls. */
export const priceTexts = ({ price_data }: PricedStock): Partial<STListTileProps> => {
  const change = changeOf(price_data ?? {});
  const rightTitle = formatStockPrice(price_data?.latest_price);
  if (change === undefined) {
    return { rightTitle, rightSubtitle: <Unknown />, rightBackground: themeColors.surfacePrimary };
  }
  const rate = formatPercentChange(price_data?.percentage_change);
  return {
    rightTitle,
    rightSubtitle: `${formatStockPrice(Math.abs(change))} (${rate})`,
    isNegative: change < 0,
  };
};

export interface STStockListingProps {
  dataStockCard: readonly PricedStock[];
  /** Stands there while there are no stocks. */
  emptyComponent?: ReactElement;
  onPress: (code: string) => void;
  refresh: () => Promise<unknown>;
}

/** Stocks with their prices. */
export const STStockListing = ({ dataStockCard, emptyComponent, onPress, refresh }: STStockListingProps) => {
  const [refreshing, setRefreshing] = useState(false);
  const pull = async () => {
    setRefreshing(true);
    await refresh().catch(() => undefined);
    setRefreshing(false);
  };
  return (
    <FlashList
      data={dataStockCard}
      keyExtractor={({ code }) => code ?? ''}
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
      showsVerticalScrollIndicator={false}
      renderItem={({ item }) => (
        <STListTile
          logo={item.logo}
          leftTitle={item.code ?? ''}
          leftSubtitle={item.name}
          {...priceTexts(item)}
          accessibilityLabel={`${item.code}-in-buy-stock-listing`}
          onPress={() => onPress(item.code ?? '')}
        />
      )}
      ListEmptyComponent={emptyComponent}
      ListFooterComponent={<Box height={120} />}
      refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void pull()} />}
    />
  );
};
