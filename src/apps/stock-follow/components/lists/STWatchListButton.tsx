import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { STFullHeartIcon } from '@/assets/icons/STFullHeartIcon';
import { STHeartIcon } from '@/assets/icons/STHeartIcon';
import { useDisclosure } from '@/core/hooks';
import { push } from '@/core/navigation';
import { useWatchList, watchListsIn } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { useLogEvent } from '@/core/tracking';
import { CircleButton } from '@/libs/ui';
import { STCreateWatchListPopup } from './STCreateWatchListPopup';

export interface STWatchListButtonProps {
  stockInfo?: { id?: string | null; code?: string | null };
  tabName: string;
  isFocusing: boolean;
}

/** Whether the stock stands on any of the customer's lists, and whether there is any. What can't be read stays. */
const useWatchListLogic = (stockAssetId: string | undefined, isFocusing: boolean) => {
  const { getWatchListCategories } = useWatchList();
  const [known, setKnown] = useState<{ isIncluded: boolean; hasList: boolean }>();
  const [isFirstRead, setIsFirstRead] = useState(true);
  const read = useCallback(async () => {
    const count = async (filter: object) => {
      const { data } = await getWatchListCategories({ variables: { limit: 1, skip: 0, ...filter } });
      return watchListsIn(data)?.length;
    };
    const [holding, all] = await Promise.all([
      count({ stock_asset_id: stockAssetId, is_include: true }),
      count({}),
    ]);
    // A list that holds the stock tells both.
    if (holding) return { isIncluded: true, hasList: true };
    if (holding === undefined || all === undefined) return undefined;
    return { isIncluded: false, hasList: all > 0 };
  }, [getWatchListCategories, stockAssetId]);
  useEffect(() => {
    if (!isFocusing || !stockAssetId) return;
    void read().then((next) => {
      if (next) setKnown(next);
      setIsFirstRead(false);
    });
  }, [isFocusing, stockAssetId, read]);
  return { known, isFirstRead };
};

/** The heart of a stock: filled when it stands on a watch list. */
export const STWatchListButton = ({ stockInfo, tabName, isFocusing }: STWatchListButtonProps) => {
  const { t } = useTranslation();
  const logEvent = useLogEvent();
  const { isVisible, onShow, onHide } = useDisclosure();
  const stockAssetId = stockInfo?.id ?? undefined;
  const { known, isFirstRead } = useWatchListLogic(stockAssetId, isFocusing);
  const navigation = useNavigation();
  const open = (more?: { isUpdatedWatchList?: boolean; newCategoryId?: string }) => {
    // The second of two quick taps comes when the choice is open already.
    if (!navigation.isFocused()) return;
    push('STAddWatchListOnStockDetail', {
      stockAssetId: stockAssetId ?? '',
      stockCode: stockInfo?.code ?? '',
      tabName,
      ...more,
    });
  };
  const press = () => {
    if (known?.isIncluded) return open({ isUpdatedWatchList: true });
    // Where nothing could be read, the lists themselves say so and are read anew.
    if (!known || known.hasList) return open();
    logEvent('stock_click_create_new_watchlist', { from_screen: 'STStockDetailScreen' });
    return onShow();
  };
  return (
    <>
      <CircleButton
        accessibilityLabel="watch-list"
        spokenLabel={t('stock.watch_list.open_lists')}
        disabled={isFirstRead}
        opacity={isFirstRead ? 0.4 : 1}
        onPress={press}
      >
        {known?.isIncluded ? (
          <STFullHeartIcon width={20} height={20} fill={themeColors.destructive} />
        ) : (
          <STHeartIcon width={20} height={20} fill={themeColors.text100} />
        )}
      </CircleButton>
      <STCreateWatchListPopup
        visible={isVisible}
        customCTATitle={t('stock.watch_list.create_watch_list')}
        fromScreen="STStockDetailScreen"
        onClose={onHide}
        onCreatedWatchList={({ id }) => open({ newCategoryId: id })}
      />
    </>
  );
};
