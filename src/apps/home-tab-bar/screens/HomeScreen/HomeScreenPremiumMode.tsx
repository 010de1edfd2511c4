import { useRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  Later,
  RefreshControl,
  SavingPremiumCard,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  Text,
} from '@/libs/ui';
import type { HeaderTextHandle } from '../../components/header/HeaderText';
import { HomeScreenPremiumBalanceCard } from '../../components/premium/HomeScreenPremiumBalanceCard';
import { HomeScreenPremiumHeader } from '../../components/premium/HomeScreenPremiumHeader';
import { SupportAndGuide } from '../../components/support/SupportAndGuide';
import { BALANCE_GONE } from './balanceGone';
import { usePremiumHome } from './usePremiumHome';

/** The home in gold on near-black. */
export const HomeScreenPremiumMode = () => {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const { refreshing, handleRefresh } = usePremiumHome();
  const headerText = useRef<HeaderTextHandle>(null);
  const scroll = useSharedValue(0);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    scroll.set(nativeEvent.contentOffset.y);
    headerText.current?.setShowBalance(nativeEvent.contentOffset.y >= BALANCE_GONE);
  };
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <HomeScreenPremiumHeader scroll={scroll} headerRef={headerText} />
      <Box
        flex={1}
        marginTop={-24}
        borderTopLeftRadius={24}
        borderTopRightRadius={24}
        overflow="hidden"
        backgroundColor={themeColors.background700}
      >
        <ScrollView
          testID="home_screen.scroll_view"
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={onScroll}
          contentContainerStyle={{ paddingTop: 24, paddingBottom: bottom ? bottom + 100 : 120 }}
          refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void handleRefresh()} />}
        >
          <HomeScreenPremiumBalanceCard />
          <Box marginTop={32} marginBottom={8} marginHorizontal={SCREEN_PADDING_HORIZONTAL}>
            <Text bold size={18} lineHeight={26} marginBottom={12}>
              {t('home.invested_sa_section_title')}
            </Text>
            <SavingPremiumCard type="fs" />
            <SavingPremiumCard type="ts" />
          </Box>
          <Later>
            <SupportAndGuide isPremium />
          </Later>
        </ScrollView>
      </Box>
    </Box>
  );
};
