import { useEffect, useRef, type ComponentRef } from 'react';
import type { ScrollView as PlatformScrollView } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  NavigationBar,
  SCREEN_PADDING_HORIZONTAL,
  WListState,
  WPlaceholderEntries,
  WTabBar,
} from '@/libs/ui';
import { TabPages } from './TabPages';
import { useOrderTabs } from './useOrderTabs';

const ID = 'saving_pending_transaction_screen';

/** Keeps the chosen tab's title in sight. */
const useFollowingStrip = (index: number, count: number) => {
  const strip = useRef<ComponentRef<typeof PlatformScrollView>>(null);
  useEffect(() => {
    if (index === count - 1) strip.current?.scrollToEnd({ animated: true });
    else if (index === 0) strip.current?.scrollTo({ x: 0, animated: true });
  }, [index, count]);
  return strip;
};

/** The savings orders that wait for their money, one tab for each kind. */
export const SavingsPendingTransactionScreen = () => {
  const { t } = useTranslation();
  const { tabs, index, setIndex, state, count } = useOrderTabs();
  const strip = useFollowingStrip(index, tabs.length);
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('saving_pending_transaction.title_see_all')} testIDScreen={ID} />
      {tabs.length > 0 ? (
        <>
          <WTabBar
            ref={strip}
            slideTab
            navigationState={{ index, routes: tabs }}
            setIndex={setIndex}
            testIDScreen={ID}
          />
          <TabPages tabs={tabs} index={index} onChangeIndex={setIndex} />
        </>
      ) : (
        <WListState
          state={state}
          what={t('saving_pending_transaction_screen.orders')}
          emptyMessage={t('saving_pending_transaction_screen.nothing_left')}
          placeholder={<WPlaceholderEntries />}
          onRetry={count}
          margin={SCREEN_PADDING_HORIZONTAL}
          testIDScreen={ID}
        />
      )}
    </Box>
  );
};
