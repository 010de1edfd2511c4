import { Platform, StyleSheet, Text as PlainText, View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { themeColors } from '@/core/theme';
import { getYAndIndexForX } from '@/core/utils/chart';
import { supportedFontFamily } from '../../atoms/fontFamily';
import { AnimatedText } from '../../atoms/AnimatedText';

const CURSOR_WIDTH = 100;
const CURSOR_HEIGHT = 48;
/** How far the tooltip may stand out beyond either side of the chart. */
const PADDING_TOOLTIP = 12;
const ARROW_SIZE = 16;

export interface AreaChartCursorProps {
  width: number;
  height: number;
  arrX: readonly number[];
  arrY: readonly number[];
  /** One text a point. */
  labels: readonly string[];
}

/** Centred on the point, but near the chart's sides it leans on them. */
const placeTooltip = (point: number, width: number) => {
  'worklet';
  if (point < CURSOR_WIDTH / 2) return -PADDING_TOOLTIP;
  if (point > width - CURSOR_WIDTH / 2) return width - CURSOR_WIDTH + PADDING_TOOLTIP;
  return point - CURSOR_WIDTH / 2;
};

/**
 * The guide line follows the finger on the UI thread. The point under it is looked up on the event thread, where the
 * series is; arrow and tooltip follow one turn later.
 */
const useCursor = ({ width, height, arrX, arrY, labels }: AreaChartCursorProps) => {
  const currentPointIndex = useSharedValue(-1);
  const isActive = useSharedValue(false);
  const translation = useSharedValue(0);
  const translationY = useSharedValue(0);
  const lineTranslation = useSharedValue(0);

  const findPoint = (x: number) =>
    getYAndIndexForX(arrX, arrY, x, width, height, translation, translationY, currentPointIndex);

  const drag = {
    // A browser scrolls up and down by itself. Each drawing sets this anew, so it belongs to the gesture.
    touchAction: 'pan-y',
    onActivate: () => {
      'worklet';
      isActive.value = true;
    },
    onUpdate: ({ x }: { x: number }) => {
      'worklet';
      lineTranslation.value = Math.min(Math.max(x, 0), width);
      scheduleOnRN(findPoint, x);
    },
    onFinalize: () => {
      'worklet';
      isActive.value = false;
    },
  };
  const pan = usePanGesture(drag);

  const text = useDerivedValue(() => labels[currentPointIndex.value] ?? '');

  const line = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [{ translateX: lineTranslation.value - 1 }],
  }));
  const arrow = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [{ translateX: translation.value - ARROW_SIZE / 2 }, { translateY: translationY.value }],
  }));
  const tooltip = useAnimatedStyle(() => ({
    opacity: isActive.value ? 1 : 0,
    transform: [
      { translateX: placeTooltip(translation.value, width) },
      { translateY: translationY.value - CURSOR_HEIGHT - 16 },
    ],
  }));

  return { pan, text, line, arrow, tooltip };
};

/** The touch layer over a chart: a guide line under the finger, and what the point there says. */
export const AreaChartCursor = (props: AreaChartCursorProps) => {
  const { width, height } = props;
  const { pan, text, line, arrow, tooltip } = useCursor(props);
  // A pair that can be read in both looks.
  const { bottomSheetCardSeleted: background, text100: color } = themeColors;
  return (
    <GestureDetector gesture={pan}>
      <View style={{ width, height }}>
        <Animated.View
          style={[styles.tooltip, { backgroundColor: background }, tooltip]}
          pointerEvents="none"
        >
          <AnimatedText text={text} style={[styles.label, styles.upper, { color }]} />
          <AnimatedText text={text} style={[styles.label, styles.lower, { color }]} />
        </Animated.View>
        <Animated.View style={[styles.arrow, arrow]} pointerEvents="none">
          <PlainText allowFontScaling={false} style={[styles.arrowGlyph, { color: background }]}>
            ▼
          </PlainText>
        </Animated.View>
        <Animated.View
          style={[styles.line, { height, backgroundColor: themeColors.primary100 }, line]}
          pointerEvents="none"
        />
      </View>
    </GestureDetector>
  );
};

// Android's text inputs have an inner padding that other platforms lack.
const INSET = Platform.OS === 'android' ? 1 : 0;

const { nunito } = supportedFontFamily;

const styles = StyleSheet.create({
  tooltip: {
    width: CURSOR_WIDTH,
    height: CURSOR_HEIGHT,
    borderRadius: 8,
    justifyContent: 'center',
    alignItems: 'center',
  },
  label: { textAlign: 'center', textAlignVertical: 'center' },
  upper: { fontFamily: nunito.regular, fontSize: 12, lineHeight: 12, marginBottom: -12 * INSET },
  lower: { fontFamily: nunito.bold, fontSize: 16, lineHeight: 16, marginTop: -16 * INSET },
  arrow: { width: ARROW_SIZE, height: ARROW_SIZE },
  arrowGlyph: { fontSize: 16, lineHeight: 16, marginTop: -68 },
  line: { position: 'absolute', left: 0, bottom: 0, width: 1, zIndex: -1 },
});
