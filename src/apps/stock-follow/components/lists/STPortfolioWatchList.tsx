import { navigate } from '@/core/navigation';
import type { WatchListCategory, WatchListStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import { Box, STHeaderSection, STText, WListState } from '@/libs/ui';
import { STWatchList } from './STWatchList';
import { STWatchListScrollableLabels } from './STWatchListScrollableLabels';

export interface STPortfolioWatchListProps {
  watchListLabels?: readonly WatchListCategory[];
  /** Whether the lists are known: only whoever has none is invited to create one. */
  state: ReadState;
  onRetry: () => void;
  /** The list whose stocks show. */
  selectedId?: string;
  selectedLabel?: string | null;
  selectedOrder?: number | null;
  watchList: readonly WatchListStock[];
  onSelectedChange: (id: string) => void;
}

/** The customer's watch lists and the stocks of the chosen one, on the portfolio. */
export const STPortfolioWatchList = (props: STPortfolioWatchListProps) => {
  const { watchListLabels = [], state, onRetry, watchList, onSelectedChange } = props;
  const { selectedId, selectedLabel, selectedOrder } = props;
  const { t } = useTranslation();
  return (
    <Box gap={16}>
      <STHeaderSection
        title={t('stock.portfolio_proportion_tab.stock_watch_list_label')}
        visibleRightComponent={watchListLabels.length > 0}
        rightLabel="go-to-watching-list-screen"
        rightComponent={
          <STText semiBold color={themeColors.primary100}>
            {t('stock.portfolio_proportion_tab.manage')}
          </STText>
        }
        onPress={() => navigate('STListOfAllWatchListScreen')}
      />
      {state === 'read' ? (
        <STWatchListScrollableLabels
          watchListLabels={watchListLabels}
          selectedId={selectedId}
          onSelectedChange={onSelectedChange}
        />
      ) : (
        <WListState state={state} onRetry={onRetry} testIDScreen="STPortfolioScreen" />
      )}
      {watchListLabels.length > 0 && (
        <STWatchList
          data={watchList}
          watchListId={selectedId}
          watchListLabel={selectedLabel}
          watchListOrder={selectedOrder}
        />
      )}
    </Box>
  );
};
