import { useEffect, useRef, type ComponentRef } from 'react';
import { RefreshControl } from 'react-native';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import {
  Box,
  getHeight,
  NavigationBar,
  PromotionBanner,
  SCREEN_PADDING_HORIZONTAL,
  ScrollView,
  WPromotionProductItem,
} from '@/libs/ui';
import { Heading } from '../../components/Heading';
import { ComparisonSATable, FSCard, InformationCard, TSCard } from '../../components/introduction';
import { useSavingEntry } from './useSavingEntry';

type Entry = ReturnType<typeof useSavingEntry>;

/** For customers who were referred: what they get for their first savings. */
const Promotions = ({ productsToShow, completedChallenge, buyPromotion }: Entry) => {
  const { t } = useTranslation();
  return (
    <>
      <Heading text={t('onboarding_sa.promotion_for_first_investment')} />
      <PromotionBanner hasReferral from="SavingOnboarding" />
      {productsToShow.map((product) => (
        <WPromotionProductItem
          key={product.pid}
          data={product}
          referralApplied
          completedChallenge={completedChallenge}
          marginBottom={12}
          onPress={buyPromotion}
        />
      ))}
    </>
  );
};

/** Brings a card into view when it has been opened; the last wish counts. */
const useScrollToOpened = () => {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wait = (delay: number, move: () => void) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(move, delay);
  };
  const toComparison = (isCollapsed: boolean) => {
    if (!isCollapsed) wait(1000, () => scroll.current?.scrollTo({ y: getHeight(65), animated: true }));
  };
  const toEnd = (isCollapsed: boolean) => {
    if (!isCollapsed) wait(300, () => scroll.current?.scrollToEnd({ animated: true }));
  };
  return { scroll, toComparison, toEnd };
};

/** Where a purchase of savings begins. */
export const OnboardingSavingScreen = () => {
  const { t } = useTranslation();
  const entry = useSavingEntry();
  const { scroll, toComparison, toEnd } = useScrollToOpened();
  return (
    <Box flex={1} backgroundColor={themeColors.background700}>
      <NavigationBar title={t('onboarding_sa.title')} testIDScreen="onboarding_saving_screen" />
      <ScrollView
        ref={scroll}
        contentContainerStyle={{ padding: SCREEN_PADDING_HORIZONTAL }}
        refreshControl={<RefreshControl refreshing={entry.refreshing} onRefresh={entry.handleRefreshing} />}
      >
        {entry.hasPromotions ? (
          <Promotions {...entry} />
        ) : (
          <PromotionBanner
            products={entry.challengeProducts}
            isLoading={entry.isAwaited}
            from="SavingOnboarding"
          />
        )}
        <Heading text={t('onboarding_sa.mavelo_saving_package')} />
        <FSCard />
        <TSCard />
        <ComparisonSATable onCollapse={toComparison} />
        <InformationCard onCollapse={toEnd} />
      </ScrollView>
    </Box>
  );
};
