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

/** Each card follows the one above it. */
const slidingIn = (place: number) =>
  ({
    animationName: {
      from: { opacity: 0, transform: [{ translateY: 80 }] },
      to: { opacity: 1, transform: [{ translateY: 0 }] },
    },
    animationDuration: 400,
    animationDelay: 100 * place,
    animationFillMode: 'backwards',
  }) as const;

const Row = ({ milestone }: { milestone: ProfitMilestone }) => {
  const { t } = useTranslation();
  return (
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
  );
};

export interface STFinalProfitCardProps {
  listStockGrowth: readonly ProfitMilestone[];
  isFocusedSlide: boolean;
}

/** Closes a series of profits: a rocket, then all of them together. */
export const STFinalProfitCard = ({ listStockGrowth, isFocusedSlide }: STFinalProfitCardProps) => {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    if (!isFocusedSlide) return undefined;
    const timer = setTimeout(() => setIsOver(true), FLIGHT);
    return () => clearTimeout(timer);
  }, [isFocusedSlide]);

  if (!isOver)
    return (
      <Center flex={1}>
        <Animated.View style={isFocusedSlide && flying}>
          <RocketLaunchIcon size={120} weight="fill" color={themeColors.primary100} />
        </Animated.View>
      </Center>
    );
  return (
    <ScrollView bounces={false} contentContainerStyle={{ padding: 24, paddingTop: 56 }}>
      {listStockGrowth.map((milestone, place) => (
        <Animated.View key={milestone.id} style={slidingIn(place)}>
          <Row milestone={milestone} />
        </Animated.View>
      ))}
    </ScrollView>
  );
};
