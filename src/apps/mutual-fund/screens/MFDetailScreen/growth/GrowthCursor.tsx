import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { inUnitPrice } from '@/core/funds';
import { themeColors } from '@/core/theme';
import { formatDayInVietnam } from '@/core/utils';
import {
  SCREEN_PADDING_HORIZONTAL,
  SCREEN_WIDTH,
  Text,
  useCursorPosition,
  useHeldTouch,
  useReadPoint,
  type ChartPoint,
  type ReadPoint,
} from '@/libs/ui';

const LABEL_BOX_WIDTH = 108;
const LABEL_BOX_HEIGHT = 46;
const ARROW_WIDTH = 13;
const ARROW_HEIGHT = 6.5;
/** The arrow's tip reaches so far into the chart. */
const TIP = 1;
const CURSOR_LINE_WIDTH = 2;

/** Only this is drawn again while a finger moves. */
const Label = ({ points, ...read }: ReadPoint & { points: readonly ChartPoint[] }) => {
  const point = points[useReadPoint(read)];
  if (!point) return null;
  return (
    <>
      <Text size={12} lineHeight={16} color={themeColors.text100}>
        {formatDayInVietnam(point.x)}
      </Text>
      <Text
        bold
        size={12}
        lineHeight={18}
        color={themeColors.text100}
        testID="mf_detail_screen.cursor_price.text"
      >
        {inUnitPrice(point.y)}
      </Text>
    </>
  );
};

/** The touch layer over the chart: a line under the finger, and above it the date and price of the nearest point. */
export const GrowthCursor = memo(({ points }: { points: readonly ChartPoint[] }) => {
  const width = SCREEN_WIDTH - 2 * SCREEN_PADDING_HORIZONTAL;
  const point = useSharedValue(-1);
  const isActive = useSharedValue(false);
  const touched = useHeldTouch(isActive);
  const { gesture, cursorX } = useCursorPosition({ width, arrX: points.map(({ x }) => x), point, isActive });
  const line = useAnimatedStyle(() => ({
    opacity: isActive.get() ? 1 : 0,
    transform: [{ translateX: cursorX.get() - CURSOR_LINE_WIDTH / 2 }],
  }));
  // Under the label, which stops earlier at the sides.
  const arrow = useAnimatedStyle(() => ({
    opacity: isActive.get() ? 1 : 0,
    transform: [{ translateX: cursorX.get() - ARROW_WIDTH / 2 }],
  }));
  const label = useAnimatedStyle(() => {
    // It may stand out of the chart, not of the screen.
    const left = cursorX.get() - LABEL_BOX_WIDTH / 2;
    const most = width + SCREEN_PADDING_HORIZONTAL - LABEL_BOX_WIDTH;
    return {
      opacity: isActive.get() ? 1 : 0,
      transform: [{ translateX: Math.min(Math.max(left, -SCREEN_PADDING_HORIZONTAL), most) }],
    };
  });

  return (
    <GestureDetector gesture={gesture}>
      <View ref={touched} style={StyleSheet.absoluteFill} testID="mf_detail_screen.chart_cursor.box">
        <Animated.View
          style={[styles.line, { backgroundColor: themeColors.primary100 }, line]}
          pointerEvents="none"
        />
        <Animated.View
          style={[styles.arrow, { borderTopColor: themeColors.bottomSheetCardSeleted }, arrow]}
          pointerEvents="none"
        />
        <Animated.View
          style={[styles.label, { backgroundColor: themeColors.bottomSheetCardSeleted }, label]}
          pointerEvents="none"
        >
          <Label points={points} point={point} isActive={isActive} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  line: { position: 'absolute', left: 0, top: 0, bottom: 0, width: CURSOR_LINE_WIDTH },
  arrow: {
    position: 'absolute',
    left: 0,
    top: TIP - ARROW_HEIGHT,
    width: 0,
    height: 0,
    borderTopWidth: ARROW_HEIGHT,
    borderLeftWidth: ARROW_WIDTH / 2,
    borderRightWidth: ARROW_WIDTH / 2,
    borderLeftColor: 'transparent',
    borderRightColor: 'transparent',
  },
  label: {
    position: 'absolute',
    left: 0,
    top: TIP - ARROW_HEIGHT - LABEL_BOX_HEIGHT,
    width: LABEL_BOX_WIDTH,
    height: LABEL_BOX_HEIGHT,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
