import { useCallback } from 'react';
import { STStockContentSortKeys, type STStockContentCode } from '@/core/constants/stock';
import { askStock, stockGraphql, type ResultOf } from '@/core/graphql';
import { dataIn, useReading } from '@/core/reading';
import { serverNow } from '@/core/utils';

const GET_STOCK_CONTENTS = stockGraphql(`
  query stock_contents(
    $after: String
    $before: String
    $first: Int
    $last: Int
    $reverse: Boolean
    $sort_keys: StockContentSortKeys
    $query: String
    $stock_asset_id: ID!
  ) {
    stock_contents(
      after: $after
      before: $before
      first: $first
      last: $last
      reverse: $reverse
      sort_keys: $sort_keys
      query: $query
    ) {
      nodes {
        id
        created_at
        updated_at
        code
        icon
        status
        content
        published_at
        parsed_content(stock_asset_id: $stock_asset_id)
      }
    }
  }
`);

type Contents = NonNullable<ResultOf<typeof GET_STOCK_CONTENTS>['stock_contents']>;
export type StockContent = NonNullable<Contents['nodes']>[number];

/** Short texts that editors have written about a stock: all of them, or those of some codes. */
export const useStockContentLogic = () => {
  const { known, ask } = useReading<readonly StockContent[]>();
  const getStockContents = useCallback(
    (
      stockId: string,
      codes: readonly STStockContentCode[] = [],
      sortKey: STStockContentSortKeys = STStockContentSortKeys.PUBLISHED_AT,
    ) => {
      const terms = [
        ...(codes.length ? [`code:${codes.join(',')}`] : []),
        `stockAssetId:${stockId}`,
        'status:ACTIVE',
        `publishedAt:${new Date(serverNow()).toISOString()}`,
      ];
      const variables = { sort_keys: sortKey, stock_asset_id: stockId, query: terms.join(' ') };
      const read = async () => {
        const { stock_contents } = (await askStock(GET_STOCK_CONTENTS, { variables })).data ?? {};
        return { data: stock_contents && (stock_contents.nodes ?? []) };
      };
      // The question names the time: by its variables each one would be about something else.
      return ask(read, { about: stockId });
    },
    [ask],
  );
  return { getStockContents, stockContents: dataIn(known()) ?? [] };
};
