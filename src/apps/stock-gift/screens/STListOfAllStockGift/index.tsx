import { useAppSelector } from '@/core/state';
import { isAccountThere, useAccountStates } from '@/core/stock';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { Loading, ScrollView, STHeader, STSafeAreaView, STText, WListState, WUnread } from '@/libs/ui';
import { ComingSoon, GiftRow } from '../../components/GiftRow';
import { STGiftAssetItem, STGiftFreeStockAssetItem, STGiftItem } from '../../components/rows';
import { useGiftList } from './useGiftList';
import { useGiftPress } from './useGiftPress';

/** What the first steps with stocks earn, and free stocks that wait. */
export const STListOfAllStockGift = () => {
  const { t } = useTranslation();
  const isHidden = useAppSelector(({ stock }) => stock.disabledStockFeatures.hideGiftList);
  const { own, unread, retry } = useAccountStates(['own']);
  const { rewards, rewardAssets, freeStocks, areFreeStocksMissing, reload, ...steps } = useGiftList(
    isAccountThere(own),
  );
  // Customers who may have an account are promised nothing for opening one.
  const state = own === 'unknown' ? unread : steps.state;
  const press = useGiftPress(reload);

  return (
    <STSafeAreaView>
      <STHeader title={t('stock.stock_gift.gift_from_mavelo')} paddingHorizontal={24} />
      <ScrollView contentContainerStyle={{ padding: 24, paddingTop: 12, gap: 16 }}>
        <STText color={themeColors.text70}>{t('stock.stock_gift.complete_challenge_to_get_gift')}</STText>
        {isHidden ? null : (
          <>
            {state === 'read' ? null : (
              <WListState
                state={state}
                what={t('stock.stock_gift.gifts')}
                onRetry={own === 'unknown' ? () => void retry() : reload}
                testIDScreen="st_stock_gift"
              />
            )}
            {isAccountThere(own) &&
              rewards?.map((one) => <STGiftItem key={one.id} item={one} onPress={press.reward} />)}
            {own === 'none' &&
              rewardAssets?.map((one) => (
                <STGiftAssetItem key={one.id} item={one} onPress={press.rewardAsset} />
              ))}
            {freeStocks?.map((one) => (
              <STGiftFreeStockAssetItem key={one.id} item={one} onPress={press.freeStocks} />
            ))}
            {/* In their place, so that the steps stay where they are. */}
            {state === 'read' && areFreeStocksMissing && (
              <WUnread
                what={t('stock.stock_gift.free_stocks')}
                onRetry={reload}
                testIDScreen="st_stock_gift"
              />
            )}
          </>
        )}
        <GiftRow isTaken>
          <ComingSoon text={t('stock.stock_gift.coming_soon')} />
        </GiftRow>
      </ScrollView>
      <Loading loading={press.isOpening} />
    </STSafeAreaView>
  );
};
