import Svg from 'react-native-svg';
import { Gift } from '@/assets/drawings/Gift';
import { goBack, useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Center,
  ScrollView,
  STButton,
  STCheckSuccess,
  STHeader,
  STSafeAreaView,
  STText,
  WListState,
} from '@/libs/ui';
import { useOpenPortfolio } from '../../logic/useOpenPortfolio';
import { StockGrid } from './StockGrid';
import { useGift, type GiftState } from './useGift';

const WORDS = {
  inactive: ['inactive_title', 'inactive_description', 'inactive_cta_label'],
  claimed: ['active_and_claimed_title', 'active_and_claimed_description', 'active_and_claimed_label'],
  noSlot: [
    'active_and_claimable_no_slot_title',
    'active_and_claimable_no_slot_description',
    'active_and_claimable_no_slot_label',
  ],
  unknown: ['default_title', 'default_description', 'default_label'],
} as const;

/** Why there is nothing to choose. */
const NoChoice = ({ state }: { state: keyof typeof WORDS }) => {
  const { t } = useTranslation();
  const openPortfolio = useOpenPortfolio('STSelectFreeStockGift');
  const [title, description, label] = WORDS[state];
  const isClaimed = state === 'claimed';
  return (
    <Center flex={1} gap={16} padding={24}>
      {isClaimed ? (
        <STCheckSuccess size={120} />
      ) : (
        <Svg width={120} height={120} viewBox="0 0 64 64">
          <Gift paper="red" />
        </Svg>
      )}
      <STText bold size={24} lineHeight={32} textAlign="center">
        {t(`stock.stock_gift.gift_asset_status.${title}`)}
      </STText>
      <STText size={16} lineHeight={24} textAlign="center" color={themeColors.text60}>
        {t(`stock.stock_gift.gift_asset_status.${description}`)}
      </STText>
      <STButton
        title={t(`stock.stock_gift.gift_asset_status.${label}`)}
        accessibilityLabel="back-to-home"
        marginTop={8}
        onPress={isClaimed ? openPortfolio : goBack}
      />
    </Center>
  );
};

const isOver = (state: GiftState): state is keyof typeof WORDS => state in WORDS;

/** The stocks of which a gift may become one. */
export const STSelectFreeStockGift = () => {
  const { t } = useTranslation();
  const { giftId, idType } = useRouteParams('STSelectFreeStockGift');
  const { state, stocks, trackingInfo, reload } = useGift(giftId, idType);
  return (
    <STSafeAreaView>
      <STHeader roundBackIcon onBackPress={goBack} paddingHorizontal={24} />
      <ScrollView bounces={false} contentContainerStyle={{ flexGrow: 1 }}>
        {isOver(state) ? <NoChoice state={state} /> : null}
        {state === 'loading' || state === 'failed' ? (
          <WListState
            state={state}
            what={t('stock.stock_gift.gifts')}
            onRetry={reload}
            padding={24}
            testIDScreen="st_select_free_stock"
          />
        ) : null}
        {state === 'choose' ? (
          <Box paddingTop={24} gap={24}>
            <STText bold size={20} lineHeight={28} textAlign="center">
              {t('stock.stock_gift.choose_stock_to_open')}
            </STText>
            <StockGrid stocks={stocks} trackingInfo={trackingInfo} />
          </Box>
        ) : null}
      </ScrollView>
    </STSafeAreaView>
  );
};
