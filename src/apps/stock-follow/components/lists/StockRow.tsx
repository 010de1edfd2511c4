import { memo } from 'react';
import type { WatchListStock } from '@/core/stock';
import { priceTexts, STListTile } from '@/libs/ui';

interface StockRowProps {
  stock: WatchListStock;
  /** Names its tap. */
  id: string;
  /** Whether it is on the list; without it the row has no heart. */
  isOnList?: boolean;
  /** Has to stay the same: rows are only drawn again when something of theirs has changed. */
  onPress: (stock: WatchListStock) => void;
}

/** A stock with its price among those of a watch list. */
export const StockRow = memo(({ stock, id, isOnList, onPress }: StockRowProps) => (
  <STListTile
    accessibilityLabel={id}
    logo={stock.logo}
    leftTitle={stock.code ?? ''}
    leftSubtitle={stock.name}
    {...priceTexts(stock)}
    isUpdateWatchList={isOnList !== undefined}
    isExistedInWatchList={isOnList}
    onPress={() => onPress(stock)}
  />
));
