import { useState } from 'react';
import { useOnceRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { useTranslation } from '@/core/texts';
import { useLogEvent } from '@/core/tracking';
import { readStateOf } from '@/core/utils';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  TypingPage,
  WListState,
  WSubmitButton,
  WTabBar,
} from '@/libs/ui';
import { useStoreGift } from '../../api/gifts';
import { GiftPicture } from '../../components/GiftPicture';
import { ExchangeDialog } from './ExchangeDialog';
import { GiftDetailTab } from './GiftDetailTab';
import { GiftStoresTab } from './GiftStoresTab';
import { useExchange } from './useExchange';

const ID = 'tier_gift_detail_screen';
const TABS = [
  { key: 'detail', title: 'tier_gift_detail.detail_tab', Tab: GiftDetailTab },
  { key: 'stores', title: 'tier_gift_detail.stores_tab', Tab: GiftStoresTab },
] as const;

/** One gift, and the exchange of points for it. */
export const TierGiftDetailScreen = () => {
  const { t } = useTranslation();
  const { giftId = '', source = '', canBuy = true } = useRouteParams('TierGiftDetailScreen');
  const logEvent = useLogEvent();
  const { gift, loading, refetch } = useStoreGift(giftId);
  useOnceRead(gift, (read) =>
    logEvent('ct_view_gift_detail', {
      loyalty_gift_id: read.giftId,
      loyalty_gift_price: read.point,
      loyalty_gift_title: read.title,
    }),
  );
  const exchange = useExchange(gift);
  const [index, setIndex] = useState(0);
  const { Tab } = TABS[index] ?? TABS[0];
  return (
    <TypingPage>
      <NavigationBar title={source} testIDScreen={ID} />
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={{ paddingBottom: 24 }}>
        <GiftPicture url={gift?.image} marginBottom={12} />
        <WTabBar
          navigationState={{ index, routes: TABS.map(({ key, title }) => ({ key, title: t(title) })) }}
          setIndex={setIndex}
          testIDScreen={ID}
        />
        <Box padding={SCREEN_PADDING_HORIZONTAL} paddingTop={16}>
          {gift ? (
            <Tab gift={gift} />
          ) : (
            <WListState
              state={readStateOf(gift, loading)}
              what={t('tier_gift_detail.gift')}
              onRetry={() => void refetch()}
              testIDScreen={ID}
            />
          )}
        </Box>
      </ScrollView>
      {canBuy && gift ? (
        <WSubmitButton
          label={t('tier_gift_detail.trade_gift')}
          accessibilityLabel="trade-gift"
          testIDScreen={ID}
          onPress={exchange.onPressTradeGift}
        />
      ) : null}
      <ExchangeDialog exchange={exchange} gift={gift} />
    </TypingPage>
  );
};
