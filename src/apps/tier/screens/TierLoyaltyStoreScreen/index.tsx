import { useNavigation } from '@react-navigation/native';
import { Fragment, useEffect, useState } from 'react';
import { useFocusedRead } from '@/core/hooks';
import { useRouteParams } from '@/core/navigation';
import { store } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { initCustomerTier, initGetListTier } from '@/core/tier';
import { Box, NavigationBar, SCREEN_PADDING_HORIZONTAL, SwipePages, WTabBar } from '@/libs/ui';
import { MemberPoints } from '../../components/MemberPoints';
import { GiftHistoryTab } from './GiftHistoryTab';
import { StoreTab } from './StoreTab';

const ID = 'tier_loyalty_store_screen';

const TABS = [
  { key: 'store', title: 'tier_loyalty_store.buy_gift', Scene: StoreTab },
  { key: 'history', title: 'tier_loyalty_store.history', Scene: GiftHistoryTab },
] as const;

/** An exchange may have taken points; the ranks are read if the sign-in could not. */
const readLatest = () => {
  if (!store.getState().userTier.tiers.length) void initGetListTier();
  return initCustomerTier();
};

const indexOf = (tab?: string) => (tab === 'history' ? 1 : 0);

/** Where points become vouchers, and the vouchers that the customer has. */
export const TierLoyaltyStoreScreen = () => {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { tab } = useRouteParams('TierLoyaltyStoreScreen');
  useFocusedRead(readLatest);
  const [index, setIndex] = useState(() => indexOf(tab));
  if (tab && index !== indexOf(tab)) setIndex(indexOf(tab));
  // The route chooses once; then the customer does.
  useEffect(() => {
    if (tab) navigation.setParams({ tab: undefined } as object);
  }, [tab, navigation]);
  const [opened, setOpened] = useState([index]);
  if (!opened.includes(index)) setOpened([...opened, index]);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('tier_loyalty_store.title')} testIDScreen={ID} />
      <Box marginHorizontal={SCREEN_PADDING_HORIZONTAL} marginBottom={8}>
        <MemberPoints testIDScreen={ID} />
      </Box>
      <WTabBar
        navigationState={{ index, routes: TABS.map(({ key, title }) => ({ key, title: t(title) })) }}
        setIndex={setIndex}
        testIDScreen={ID}
      />
      <SwipePages index={index} onChangeIndex={setIndex}>
        {TABS.map(({ key, Scene }, place) => (
          <Fragment key={key}>{opened.includes(place) ? <Scene /> : null}</Fragment>
        ))}
      </SwipePages>
    </Box>
  );
};
