import Animated from 'react-native-reanimated';
import { useStillness } from '@/core/hooks';
import { themeColors } from '@/core/theme';
import { Box, Center, RemoteDrawing, STText } from '@/libs/ui';

interface HeadlineProps {
  logo?: string | null;
  /** It has not come to its end. */
  isWaiting?: boolean;
  /** Nothing has come of it, or not yet. */
  isPale?: boolean;
  title: string;
  amount: string;
}

const SIZE = 50;
const RING = 74;
const TURN = {
  animationName: { from: { transform: [{ rotate: '0deg' }] }, to: { transform: [{ rotate: '360deg' }] } },
  animationDuration: 1500,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as const;

/** Turns around the logo while something is under way. */
const Ring = () => {
  const isStill = useStillness();
  const look = {
    position: 'absolute',
    width: RING,
    height: RING,
    borderRadius: RING / 2,
    borderWidth: 3,
    borderColor: themeColors.primary10,
    borderTopColor: themeColors.primary100,
  } as const;
  return <Animated.View style={[look, !isStill && TURN]} />;
};

/** What it is about, and how much. */
export const Headline = ({ logo, isWaiting, isPale, title, amount }: HeadlineProps) => (
  <Box alignItems="center" gap={8}>
    <Center height={isWaiting ? RING : SIZE}>
      {isWaiting ? <Ring /> : null}
      <Box opacity={isPale ? 0.6 : 1}>
        <RemoteDrawing url={logo} size={SIZE} />
      </Box>
    </Center>
    <STText role="heading" bold size={16} lineHeight={24} textAlign="center">
      {title}
    </STText>
    <STText bold size={32} lineHeight={40} textAlign="center" color={themeColors.primary100}>
      {amount}
    </STText>
  </Box>
);
