import { useCallback } from 'react';
import { FlatList } from 'react-native';
import { FRSAccountStatus } from '@/core/constants/stock';
import { useDisclosure } from '@/core/hooks';
import { navigate, push } from '@/core/navigation';
import { store } from '@/core/state';
import type { WatchListCategory, WatchListStock } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import type { ReadState } from '@/core/utils';
import {
  Box,
  Center,
  SCREEN_PADDING_HORIZONTAL,
  STButton,
  STHeaderSection,
  STPriceExplain,
  STText,
  TouchArea,
  WListState,
} from '@/libs/ui';
import { StockRow } from './StockRow';
import { STCreateWatchListPopup } from './STCreateWatchListPopup';

export interface STPortfolioWatchListProps {
  watchListLabels?: readonly WatchListCategory[];
  /** Whether the lists are known: only who has none is invited to create one. */
  state: ReadState;
  onRetry: () => void;
  /** The list whose stocks show. */
  selectedId?: string;
  selectedLabel?: string | null;
  selectedOrder?: number | null;
  watchList: readonly WatchListStock[];
  onSelectedChange: (id: string) => void;
}

/** Stocks are suggested to who has an own account; who has none reads its terms first. */
const openSuggestions = () => {
  const hasAccount = store.getState().stock.frsAccount.status === FRSAccountStatus.APPROVED;
  if (hasAccount) navigate('OnboardingStockCategoryScreen');
  else navigate('OnboardingStockTAndC', { from_screen: 'STPortfolioScreen' });
};

/** In place of lists: the way to a first one. */
const Invitation = () => {
  const { t } = useTranslation();
  const { isVisible, onShow, onHide } = useDisclosure();
  return (
    <Center
      minHeight={160}
      gap={16}
      padding={24}
      borderRadius={16}
      backgroundColor={themeColors.surfacePrimary}
    >
      <STText textAlign="center" color={themeColors.text80}>
        {t('stock.watch_list.empty_watch_list')}
      </STText>
      <STButton
        width={160}
        title={t('stock.watch_list.create_watch_list')}
        accessibilityLabel="create-watch-list"
        onPress={onShow}
      />
      <TouchArea
        label={t('stock.watch_list.suggest_stocks')}
        accessibilityLabel="suggest-stocks"
        onPress={openSuggestions}
      >
        <STText semiBold color={themeColors.primary100}>
          {t('stock.watch_list.suggest_stocks')}
        </STText>
      </TouchArea>
      <STCreateWatchListPopup
        visible={isVisible}
        customCTATitle={t('stock.watch_list.create_watch_list')}
        fromScreen="STPortfolioScreen"
        onClose={onHide}
        onCreatedWatchList={({ id }) => navigate('STAddStockToWatchListScreen', { watchListId: id })}
      />
    </Center>
  );
};

interface STWatchListLabelProps {
  label?: string | null;
  focused: boolean;
  onPress: () => void;
}

const STWatchListLabel = ({ label, focused, onPress }: STWatchListLabelProps) => (
  <TouchArea
    accessibilityLabel="touch-watching-list"
    label={label ?? ''}
    paddingHorizontal={16}
    paddingVertical={8}
    borderRadius={20}
    borderWidth={1}
    borderColor={focused ? themeColors.primary100 : themeColors.primary5}
    backgroundColor={themeColors.primary5}
    onPress={onPress}
  >
    <STText semiBold={focused} numberOfLines={1} style={{ maxWidth: 240 }}>
      {label}
    </STText>
  </TouchArea>
);

/** The customer's watch lists and the stocks of the chosen one, on the portfolio. */
export const STPortfolioWatchList = (props: STPortfolioWatchListProps) => {
  const { watchListLabels: lists = [], state, onRetry, watchList, onSelectedChange } = props;
  const { selectedId, selectedLabel, selectedOrder } = props;
  const { t } = useTranslation();
  const openStock = useCallback(
    ({ code }: WatchListStock) =>
      push('STStockDetailScreen', {
        code: code ?? '',
        fromScreen: 'STWatchlistOnPortfolio',
        watchlist_id: selectedId,
        watchlist_name: selectedLabel ?? undefined,
        watchlist_order: selectedOrder ?? undefined,
      }),
    [selectedId, selectedLabel, selectedOrder],
  );
  return (
    <Box gap={16}>
      <STHeaderSection
        title={t('stock.portfolio_proportion_tab.stock_watch_list_label')}
        visibleRightComponent={lists.length > 0}
        rightComponent={
          <STText semiBold color={themeColors.primary100}>
            {t('stock.portfolio_proportion_tab.manage')}
          </STText>
        }
        onPress={() => navigate('STListOfAllWatchListScreen')}
      />
      {lists.length ? (
        <>
          <FlatList
            horizontal
            data={lists}
            keyExtractor={({ id }) => id}
            showsHorizontalScrollIndicator={false}
            style={{ marginHorizontal: -SCREEN_PADDING_HORIZONTAL }}
            contentContainerStyle={{ gap: 8, paddingHorizontal: SCREEN_PADDING_HORIZONTAL }}
            renderItem={({ item: { id, name } }) => (
              <STWatchListLabel
                label={name}
                focused={id === selectedId}
                onPress={() => onSelectedChange(id)}
              />
            )}
          />
          <Box>
            <STText size={12} lineHeight={16} marginBottom={12} color={themeColors.text60}>
              {t('stock.portfolio_asset_tab.watch_list_length_label', {
                numberOfStock: watchList.length,
                count: watchList.length,
              })}
            </STText>
            {watchList.map((stock) => (
              <StockRow
                key={stock.id}
                stock={stock}
                id="go-to-stock-detail-from-watching-list-item"
                onPress={openStock}
              />
            ))}
            {watchList.length > 0 && <STPriceExplain />}
          </Box>
        </>
      ) : state === 'read' ? (
        <Invitation />
      ) : (
        <WListState state={state} onRetry={onRetry} testIDScreen="STPortfolioScreen" />
      )}
    </Box>
  );
};
