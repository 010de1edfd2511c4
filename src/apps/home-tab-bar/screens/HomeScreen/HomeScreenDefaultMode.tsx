import { LinearGradient } from 'expo-linear-gradient';
import { createElement, useRef } from 'react';
import { StyleSheet, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useRouteScreen } from '@/core/navigation';
import { themeColors } from '@/core/theme';
import { Box, Later, RefreshControl, ScrollView } from '@/libs/ui';
import { HomeHeader } from '../../components/header/HomeHeader';
import type { HeaderTextHandle } from '../../components/header/HeaderText';
import { HomeInvested } from '../../components/invested/HomeInvested';
import { HomeNotInvestedV2 } from '../../components/new-customer/HomeNotInvestedV2';
import { HomePopups } from '../../components/popups/HomePopups';
import { SupportAndGuide } from '../../components/support/SupportAndGuide';
import { BALANCE_GONE } from './balanceGone';
import { useDefaultHome } from './useDefaultHome';

/** The last section clears the floating button. */
const END = 100;

/** The community draws it. */
const NewsSection = () => createElement(useRouteScreen('CommNewsSection'));

export const HomeScreenDefaultMode = () => {
  const { isInvested, isHideKafiProduct, refreshing, handleRefresh } = useDefaultHome();
  const headerText = useRef<HeaderTextHandle>(null);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    headerText.current?.setShowBalance(isInvested && nativeEvent.contentOffset.y >= BALANCE_GONE);
  const Body = isInvested ? HomeInvested : HomeNotInvestedV2;
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <LinearGradient colors={[themeColors.primary10, themeColors.background700]} style={styles.sky} />
      <HomeHeader textRef={headerText} />
      <ScrollView
        testID="home_screen.scroll_view"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ paddingTop: 8, paddingBottom: END }}
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={() => void handleRefresh()} />}
      >
        <Body isHideKafiProduct={isHideKafiProduct} />
        <Later>
          <NewsSection />
          <Box marginTop={32}>
            <SupportAndGuide />
          </Box>
        </Later>
      </ScrollView>
      <Later>
        <HomePopups />
      </Later>
    </Box>
  );
};

const styles = StyleSheet.create({ sky: { position: 'absolute', top: 0, left: 0, right: 0, height: 320 } });
