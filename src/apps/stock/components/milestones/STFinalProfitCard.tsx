import { RocketLaunchIcon } from 'phosphor-react-native/src/icons/RocketLaunch';
import { useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { formatDate } from '@/core/utils';
import { Box, Center, ScrollView, STStockLogo, STText } from '@/libs/ui';
import type { ProfitMilestone } from '../../api/milestones';
import { profitOf } from './STProfitCard';

const FLIGHT = 1200;

const flying = {
  animationName: {
    from: { transform: [{ translateY: 120 }, { scale: 0.6 }] },
    to: { transform: [{ translateY: -60 }, { scale: 1 }] },
  },
  animationDuration: FLIGHT,
  animationTimingFunction: 'ease-out',
} as const;

/** Each card follows the one above it, and takes a little longer. */
const slidingIn = (place: number) =>
  ({
    animationName: {
      from: { transform: [{ translateY: 480 }] },
      to: { transform: [{ translateY: 0 }] },
    },
    animationDuration: 1000 + 100 * place,
    animationTimingFunction: 'ease-out',
    animationDelay: 100 * place,
    animationFillMode: 'backwards',
  }) as const;

interface RowProps {
  milestone: ProfitMilestone;
  place: number;
  isEntering: boolean;
}

const Row = ({ milestone, place, isEntering }: RowProps) => {
  const { t } = useTranslation();
  // Whoever is on the way goes on, whatever comes after.
  const [entry] = useState(() => (isEntering ? slidingIn(place) : undefined));
  return (
    <Animated.View style={entry}>
      <Box
        flexDirection="row"
        alignItems="center"
        gap={12}
        marginBottom={12}
        padding={12}
        borderRadius={16}
        backgroundColor={themeColors.surfacePrimary}
      >
        <STStockLogo logo={milestone.stock_asset?.logo} />
        <Box flex={1}>
          <STText>
            {milestone.stock_asset?.code} {t('stock.aha_profit.reach_profit')}
          </STText>
          <STText size={12} lineHeight={16} color={themeColors.text60}>
            {formatDate(milestone.created_at)}
          </STText>
        </Box>
        <STText bold color={themeColors.algaeGreen}>
          {profitOf(milestone)}
        </STText>
      </Box>
    </Animated.View>
  );
};

const isMilestone = (slide: Partial<ProfitMilestone>): slide is ProfitMilestone => !!slide.id;

export interface STFinalProfitCardProps {
  /** Of all slides of the series; those without an id are no profits. */
  listStockGrowth: readonly Partial<ProfitMilestone>[];
  /** The slide that shows. */
  sliceIndex: number;
}

/** Closes a series of profits: a rocket, then all of them together. */
export const STFinalProfitCard = ({ listStockGrowth, sliceIndex }: STFinalProfitCardProps) => {
  const [isListed, setIsListed] = useState(false);
  const [isEntering, setIsEntering] = useState(true);
  const isShown = listStockGrowth.length > 1 && sliceIndex === listStockGrowth.length - 1;
  const milestones = listStockGrowth.filter(isMilestone);
  const count = milestones.length;

  useEffect(() => {
    if (!isShown) return undefined;
    const timer = setTimeout(() => setIsListed(true), FLIGHT);
    return () => clearTimeout(timer);
  }, [isShown]);
  // Whoever comes back to the list finds it in its place.
  useEffect(() => {
    if (!isListed) return undefined;
    const timer = setTimeout(() => setIsEntering(false), 1000 + (count * (count - 1)) / 2);
    return () => clearTimeout(timer);
  }, [isListed, count]);

  if (!isShown) return null;
  if (!isListed)
    return (
      <Center flex={1}>
        <Animated.View style={flying}>
          <RocketLaunchIcon size={120} weight="fill" color={themeColors.primary100} />
        </Animated.View>
      </Center>
    );
  return (
    <ScrollView bounces={false} contentContainerStyle={{ padding: 24, paddingTop: 56 }}>
      {milestones.map((milestone, place) => (
        <Row key={milestone.id} milestone={milestone} place={place} isEntering={isEntering} />
      ))}
    </ScrollView>
  );
};
