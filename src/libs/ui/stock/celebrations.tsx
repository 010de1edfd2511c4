import Animated from 'react-native-reanimated';
import Svg, { Ellipse } from 'react-native-svg';
import { GiftAnimation } from '@/assets/animations/GiftAnimation';
import { SuccessAnimation } from '@/assets/animations/SuccessAnimation';
import { Gift } from '@/assets/drawings/Gift';
import { Box } from '../atoms/Box';
import { getWidth } from '../sizing';

/** Played once, around the amount of a gift that has just come. */
export const STCelebrationGift = ({ size = 300 }: { size?: number }) => (
  <Box width={size} height={size} marginLeft={size * 0.1} overflow="hidden">
    <GiftAnimation size={size} />
  </Box>
);

/** The tick of a result that went well, played once. */
export const STCheckSuccess = ({ size = 90 }: { size?: number }) => <SuccessAnimation size={size} />;

const FLOAT = {
  animationName: { from: { transform: [{ translateY: '4%' }] }, to: { transform: [{ translateY: '-4%' }] } },
  animationDuration: 1200,
  animationTimingFunction: 'ease-in-out',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
} as const;

const FULL_WIDTH = getWidth(100);

/** A gift that waits to be opened. It floats above the box that it takes in the layout. */
export const STFloatingGift = ({ size = FULL_WIDTH }: { size?: number }) => (
  <Box width={size} height={size * 0.65}>
    <Box position="absolute" bottom={0} left={size * 0.03} width={size} height={size}>
      <Svg width={size} height={size} viewBox="0 0 100 100" style={{ position: 'absolute' }}>
        <Ellipse cx={50} cy={91} rx={24} ry={3} fill="#00000022" />
      </Svg>
      <Animated.View style={[{ width: size, height: size }, FLOAT]}>
        <Svg width={size} height={size} viewBox="0 0 100 100">
          <Gift paper="red" x={18} y={20} size={64} />
        </Svg>
      </Animated.View>
    </Box>
  </Box>
);
