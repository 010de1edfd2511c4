import { memo, type ReactElement } from 'react';
import { LABEL_DEFAULT_VALUE } from '@/core/constants';
import { useRefreshing } from '@/core/hooks';
import { formatPercentChange, formatStockPrice } from '@/core/stock/numbers';
import { themeColors } from '@/core/theme';
import { FlashList } from '../../atoms/FlashList';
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

interface RowProps extends Pick<STStockListingProps, 'onPress'> {
  stock: PricedStock;
  accessibilityLabel: string;
}

const Row = memo(({ stock, accessibilityLabel, onPress }: RowProps) => (
  <STListTile
    logo={stock.logo}
    leftTitle={stock.code ?? ''}
    leftSubtitle={stock.name}
    {...priceTexts(stock)}
    accessibilityLabel={accessibilityLabel}
    onPress={() => onPress(stock.code ?? '')}
  />
));

export interface STStockListingProps {
  dataStockCard: readonly PricedStock[];
  /** Stands there while there are no stocks. */
  emptyComponent?: ReactElement;
  /** Rows stay as they are while this function does. */
  onPress: (code: string) => void;
  refresh: () => unknown;
  /** Needed when `refresh` doesn't answer when it is done. */
  refreshing?: boolean;
  /** Names the list in the events of its rows' taps. */
  listId?: string;
}

/** Stocks with their prices, to choose one of them. */
export const STStockListing = (props: STStockListingProps) => {
  const { dataStockCard, emptyComponent, onPress, refresh, listId = 'buy-stock-listing' } = props;
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: refresh });
  return (
    <FlashList
      data={dataStockCard}
      keyExtractor={({ code }, index) => `${code}-${index}`}
      renderItem={({ item }) => (
        <Row stock={item} accessibilityLabel={`${item.code}-in-${listId}`} onPress={onPress} />
      )}
      keyboardDismissMode="on-drag"
      contentContainerStyle={{ paddingHorizontal: SCREEN_PADDING_HORIZONTAL, paddingBottom: 120 }}
      showsVerticalScrollIndicator={false}
      ListEmptyComponent={emptyComponent}
      refreshing={props.refreshing ?? refreshing}
      onRefresh={handleRefreshing}
    />
  );
};
