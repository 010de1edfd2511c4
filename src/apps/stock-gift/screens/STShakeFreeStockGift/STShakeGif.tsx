import Animated from 'react-native-reanimated';
import Svg from 'react-native-svg';
import { Phone } from '@/assets/drawings/Phone';
import { Center } from '@/libs/ui';

const SHAKE = {
  animationName: {
    '0%': { transform: [{ rotate: '0deg' }] },
    '10%': { transform: [{ rotate: '-14deg' }] },
    '20%': { transform: [{ rotate: '14deg' }] },
    '30%': { transform: [{ rotate: '-14deg' }] },
    '40%': { transform: [{ rotate: '14deg' }] },
    '50%': { transform: [{ rotate: '0deg' }] },
    '100%': { transform: [{ rotate: '0deg' }] },
  },
  animationDuration: 1400,
  animationIterationCount: 'infinite',
} as const;

/** A phone that shows how it is shaken. */
export const STShakeGif = () => (
  <Center width={300} height={200}>
    <Animated.View style={SHAKE}>
      <Svg width={160} height={160} viewBox="0 0 64 64">
        <Phone />
      </Svg>
    </Animated.View>
  </Center>
);
