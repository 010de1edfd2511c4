import { ArrowLeftIcon } from 'phosphor-react-native/src/icons/ArrowLeft';
import { memo, useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  type SharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { STPresent } from '@/assets/icons/STPresent';
import { navigate } from '@/core/navigation';
import { useAppSelector } from '@/core/state';
import { useTranslation } from '@/core/texts';
import { themeColors } from '@/core/theme';
import { fullNameOf, getResizedLink } from '@/core/utils';
import { Box, Center, STText, TouchArea, UnreadDot } from '@/libs/ui';
import { useCountStockUserReward } from '../../api/rewards';
import { phaseOf } from './marketPhase';
import { STAvatar } from './STAvatar';
import { STMarketStatus } from './STMarketStatus';

/** How long the button says in words that there is a gift, in ms. */
const TOLD_FOR = 6000;

const CLAIMABLE = { variables: { status: 'CLAIMABLE' as const } };

/** The way to the customer's gifts. */
const GiftButton = () => {
  const { t } = useTranslation();
  const { amount, getCountStockUserReward } = useCountStockUserReward();
  const [isTold, setIsTold] = useState(false);
  useEffect(() => {
    void getCountStockUserReward(CLAIMABLE).then(() => setIsTold(true));
    const timer = setTimeout(() => setIsTold(false), TOLD_FOR);
    return () => clearTimeout(timer);
  }, [getCountStockUserReward]);
  const hasGift = amount > 0;
  return (
    <TouchArea
      accessibilityLabel="open-stock-gift-screen"
      spokenLabel={t('stock.homepage.gifts')}
      flexDirection="row"
      alignItems="center"
      height={44}
      borderRadius={22}
      backgroundColor={themeColors.surfacePrimary}
      onPress={() => navigate('STListOfAllStockGift')}
    >
      {hasGift && isTold ? (
        <STText size={12} lineHeight={16} marginLeft={12} color={themeColors.primary100}>
          {t('stock.homepage.you_have_a_gift')}
        </STText>
      ) : null}
      <Center width={44} height={44}>
        <STPresent width={22} height={22} fill={themeColors.primary100} />
        {hasGift ? <UnreadDot borderColor={themeColors.surfacePrimary} /> : null}
      </Center>
    </TouchArea>
  );
};

export interface STHeaderHomepageProps {
  /** How far the news are scrolled, and the way over which the header gives place to them. */
  scrollY: SharedValue<number>;
  scrollDistance: number;
  /** Nothing while it isn't known. */
  marketStatus?: string;
  onGoBack: () => void;
}

/** The part of a value that stands at some point of the way. */
const along = (scrolled: number, end: number, values: [start: number, half: number, end: number]) => {
  'worklet';
  return interpolate(scrolled, [0, end / 2, end], values, Extrapolation.CLAMP);
};

const useCollapse = ({ scrollY, scrollDistance: end }: STHeaderHomepageProps) => ({
  vanishing: useAnimatedStyle(() => ({ opacity: along(scrollY.value, end, [1, 0, 0]) })),
  appearing: useAnimatedStyle(() => ({ opacity: along(scrollY.value, end, [0, 0, 1]) })),
  shrinking: useAnimatedStyle(() => ({ transform: [{ scale: along(scrollY.value, end, [1, 0.85, 0.7]) }] })),
});

/** Who is greeted over the stock news, and how the market stands. */
export const STHeaderHomepage = memo((props: STHeaderHomepageProps) => {
  const { marketStatus, onGoBack } = props;
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const user = useAppSelector((state) => state.user);
  const { vanishing, appearing, shrinking } = useCollapse(props);
  const Icon = marketStatus && phaseOf(marketStatus).Icon;
  const name = fullNameOf(user);
  return (
    <Box paddingTop={top}>
      <Animated.View style={[styles.status, vanishing]}>
        {marketStatus ? <STMarketStatus status={marketStatus} /> : null}
      </Animated.View>
      <Box flexDirection="row" alignItems="center" gap={12} paddingHorizontal={16} paddingBottom={12}>
        <TouchArea
          accessibilityLabel="back"
          label="Back"
          spokenLabel={t('common.back')}
          paddingVertical={8}
          onPress={onGoBack}
        >
          <ArrowLeftIcon size={20} weight="bold" color={themeColors.white} />
        </TouchArea>
        <Animated.View style={shrinking}>
          <Center
            width={42}
            height={42}
            borderRadius={21}
            borderWidth={2}
            borderColor={themeColors.white}
            backgroundColor={themeColors.primary10}
          >
            <STAvatar size={38} source={{ uri: user?.avatar && getResizedLink(user.avatar, 60) }} />
          </Center>
        </Animated.View>
        <Box flex={1} justifyContent="center">
          <Animated.View style={vanishing}>
            <STText
              bold
              size={16}
              lineHeight={22}
              numberOfLines={1}
              adjustsFontSizeToFit
              color={themeColors.white}
            >
              {t('stock.homepage.hi_there')}
            </STText>
            <STText size={12} lineHeight={16} numberOfLines={1} color={themeColors.white}>
              {name}
            </STText>
          </Animated.View>
          <Animated.View style={[styles.phase, shrinking, appearing]}>
            <Center width={44} height={44} borderRadius={22} backgroundColor={themeColors.white40}>
              {Icon ? <Icon size={24} weight="fill" color={themeColors.white} /> : null}
            </Center>
          </Animated.View>
        </Box>
        <Animated.View style={shrinking}>
          <GiftButton />
        </Animated.View>
      </Box>
    </Box>
  );
});

const styles = StyleSheet.create({
  status: { height: 24, marginVertical: 16 },
  phase: { position: 'absolute', right: 0 },
});
