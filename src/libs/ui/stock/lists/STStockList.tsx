import { memo, type ReactNode } from 'react';
import { setRodizoPlaceOrderInfo } from '@/apps/stock/state';
import { useRefreshing } from '@/core/hooks';
import { store } from '@/core/state';
import { formatPercentChange, formatStockPrice } from '@/core/stock';
import { FlashList } from '../../atoms/FlashList';
import { STListTile } from '../STListTile';

type Maybe<Value> = Value | null | undefined;

export interface StockCard {
  code?: Maybe<string>;
  name?: Maybe<string>;
  logo?: Maybe<string>;
  price_data?: Maybe<{
    latest_price?: Maybe<number>;
    percentage_change?: Maybe<number>;
    /** Of the day; what is held comes with the day before instead. */
    change?: Maybe<number>;
    previous_close?: Maybe<number>;
  }>;
}

const changeOf = ({ price_data }: StockCard) => {
  const { change, latest_price, previous_close } = price_data ?? {};
  if (typeof change === 'number') return change;
  return typeof latest_price === 'number' && typeof previous_close === 'number'
    ? latest_price - previous_close
    : undefined;
};

const Card = memo(({ stock, onPress }: { stock: StockCard; onPress: (code: string) => void }) => {
  const { code, name, logo, price_data } = stock;
  const change = changeOf(stock);
  const press = () => {
    // An order at the partner shows it again.
    store.dispatch(setRodizoPlaceOrderInfo({ stockIcon: logo ?? undefined }));
    onPress(code ?? '');
  };
  return (
    <STListTile
      accessibilityLabel={`${code}-in-buy-stock-listing`}
      logo={logo}
      leftTitle={code ?? ''}
      leftSubtitle={name ?? ''}
      rightTitle={formatStockPrice(price_data?.latest_price)}
      rightSubtitle={` ${formatStockPrice(change === undefined ? undefined : Math.abs(change))} (${formatPercentChange(price_data?.percentage_change)})`}
      isNegative={(change ?? 0) < 0}
      onPress={press}
    />
  );
});

export interface STStockListProps {
  dataStockCard: readonly StockCard[];
  emptyComponent: ReactNode;
  onPress: (code: string) => void;
  refresh: () => unknown;
  /** Needed when `refresh` doesn't answer when it is done. */
  refreshing?: boolean;
}

/** Stocks with their prices, to choose one of them. */
export const STStockList = (props: STStockListProps) => {
  const { dataStockCard, emptyComponent, onPress, refresh } = props;
  const { refreshing, handleRefreshing } = useRefreshing({ onRefreshing: refresh });
  return (
    <FlashList
      data={dataStockCard}
      keyExtractor={({ code }, index) => `${code}-${index}`}
      renderItem={({ item }) => <Card stock={item} onPress={onPress} />}
      contentContainerStyle={{ paddingHorizontal: 24, paddingBottom: 96 }}
      ListEmptyComponent={<>{emptyComponent}</>}
      refreshing={props.refreshing ?? refreshing}
      onRefresh={handleRefreshing}
    />
  );
};
