import { useWindowDimensions } from 'react-native';
import Animated, { type CSSAnimationProperties } from 'react-native-reanimated';
import { formatDong } from '@/core/stock';
import { Box, STCelebrationGift, STText } from '@/libs/ui';

/** The amount rises out of the gift once that has opened. */
export const AnimationOpenGift = ({ amount }: { amount: number }) => {
  const { width } = useWindowDimensions();
  const rise: CSSAnimationProperties = {
    animationName: [
      {
        from: { transform: [{ translateY: width * 0.45 }, { scale: 0.2 }] },
        to: { transform: [{ translateY: 0 }, { scale: 1 }] },
      },
      { from: { opacity: 0 }, to: { opacity: 1 } },
    ],
    animationDuration: [500, 200],
    animationDelay: 1500,
    animationTimingFunction: 'ease',
    animationFillMode: 'both',
  };
  return (
    <Box alignItems="center">
      <Animated.View style={rise}>
        <STText bold size={34} lineHeight={42}>
          {formatDong(amount)}
        </STText>
      </Animated.View>
      <STCelebrationGift size={width * 0.8} />
    </Box>
  );
};
