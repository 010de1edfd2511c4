import { CaretLeftIcon } from 'phosphor-react-native/src/icons/CaretLeft';
import { CaretRightIcon } from 'phosphor-react-native/src/icons/CaretRight';
import { Platform, StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { themeColors } from '@/core/theme';
import { generateTestProps } from '@/core/utils';
import { Box } from '../../atoms/Box';
import { shadowSmall } from '../../constants/layout';
import { Turner } from '../../molecules/Turner';
import { getWidth } from '../../sizing';

const TRACK_WIDTH = getWidth(75);
const TRACK_HEIGHT = 6;
const THUMB_WIDTH = 44;
const THUMB_HEIGHT = 32;
/** How far the thumb goes. */
const WAY = TRACK_WIDTH - THUMB_WIDTH;

interface StepSliderProps {
  /** Positions run from 0 to one less. */
  count: number;
  position: number;
  onChange: (position: number) => void;
  /** What a reader hears of the position. */
  text: string;
  testID?: string;
}

/** A thumb on a track of whole positions. It follows the finger and settles on the nearest one. */
export const StepSlider = ({ count, position, onChange, text, testID }: StepSliderProps) => {
  const last = Math.max(count - 1, 0);
  const step = last ? WAY / last : 0;
  // A list that has become shorter leaves the thumb at its end.
  const x = useSharedValue(Math.min(position, last) * step);
  const start = useSharedValue(0);
  const reported = useSharedValue(position);

  const pan = usePanGesture({
    onActivate: () => {
      'worklet';
      start.set(x.get());
    },
    onUpdate: ({ translationX }) => {
      'worklet';
      x.set(Math.min(Math.max(start.get() + translationX, 0), last * step));
      const nearest = step ? Math.round(x.get() / step) : 0;
      if (nearest === reported.get()) return;
      reported.set(nearest);
      scheduleOnRN(onChange, nearest);
    },
    onDeactivate: () => {
      'worklet';
      x.set(withTiming(reported.get() * step, { duration: 120 }));
    },
  });

  const onTurn = (by: number) => {
    const place = position + by;
    reported.set(place);
    x.set(withTiming(place * step, { duration: 120 }));
    onChange(place);
  };

  const filled = useAnimatedStyle(() => ({ width: x.get() + THUMB_WIDTH / 2 }));
  const moved = useAnimatedStyle(() => ({ transform: [{ translateX: x.get() }] }));

  return (
    <Box width={TRACK_WIDTH} height={THUMB_HEIGHT} alignSelf="center" justifyContent="center">
      {Platform.OS === 'web' ? null : <Turner shown={position} {...{ count, text, onTurn }} />}
      <Box height={TRACK_HEIGHT} borderRadius={TRACK_HEIGHT / 2} backgroundColor={themeColors.primary10}>
        <Animated.View style={[styles.fill, { backgroundColor: themeColors.primary80 }, filled]} />
      </Box>
      <GestureDetector gesture={pan}>
        <Animated.View {...generateTestProps(testID)} style={[styles.thumb, moved]}>
          <CaretLeftIcon size={14} weight="bold" color={themeColors.iconInSecondaryWhite} />
          <CaretRightIcon size={14} weight="bold" color={themeColors.iconInSecondaryWhite} />
        </Animated.View>
      </GestureDetector>
    </Box>
  );
};

const styles = StyleSheet.create({
  fill: { height: '100%', borderRadius: TRACK_HEIGHT / 2 },
  thumb: {
    position: 'absolute',
    left: 0,
    width: THUMB_WIDTH,
    height: THUMB_HEIGHT,
    borderRadius: 8,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: themeColors.white,
    ...shadowSmall,
  },
});
