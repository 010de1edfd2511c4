import { memo, useEffect } from 'react';
import { StyleSheet, Text as PlainText, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import {
  ARROW_SIZE,
  CURSOR_CIRCLE_WIDTH,
  CURSOR_LABEL_HEIGHT,
  CURSOR_LABEL_WIDTH,
  PADDING_CHART,
  PADDING_TOOLTIP,
} from '@/core/constants';
import { themeColors } from '@/core/theme';
import { getIndexFromPositionX } from '@/core/utils/chart';
import { Text } from '../../atoms/Text';
import { useHeldTouch } from './heldTouch';
import { useCursorPosition } from './useCursorPosition';
import { useReadPoint, type ReadPoint } from './useReadPoint';

export interface STCursorProps extends ReadPoint {
  width: number;
  height: number;
  /** The `x` of every point. */
  arrX: readonly number[];
  /** What the label says, one text a point. */
  labels: readonly string[];
  /** Called once at the start of each gesture. */
  onHoverStockChart?: () => void;
}

const useCursor = ({ width, arrX, point, isActive, onHoverStockChart }: STCursorProps) => {
  const { gesture, cursorX } = useCursorPosition({
    width,
    arrX,
    point,
    isActive,
    onStart: onHoverStockChart,
  });

  // Another series under a resting finger has another point there.
  useEffect(() => {
    if (isActive.get()) getIndexFromPositionX(arrX, cursorX.get(), width, point);
  }, [arrX, width, point, isActive, cursorX]);

  const column = useAnimatedStyle(() => ({
    opacity: isActive.get() ? 1 : 0,
    transform: [{ translateX: cursorX.get() - ARROW_SIZE / 2 }],
  }));
  const label = useAnimatedStyle(() => {
    const half = CURSOR_LABEL_WIDTH / 2;
    const x = cursorX.get();
    const right = width - CURSOR_LABEL_WIDTH + PADDING_TOOLTIP;
    const inside = x > width - half ? right : x - half;
    return {
      opacity: isActive.get() ? 1 : 0,
      transform: [{ translateX: x < half ? -PADDING_TOOLTIP : inside }],
    };
  });
  return { gesture, column, label };
};

const Label = ({ labels, ...read }: ReadPoint & { labels: readonly string[] }) => (
  <Text size={12} lineHeight={16} textAlign="center" color={themeColors.background700} numberOfLines={1}>
    {labels[useReadPoint(read)]}
  </Text>
);

/** The touch layer over a price chart: a line under the finger, and below it the time of the nearest point. */
export const STCursor = memo((props: STCursorProps) => {
  const { height, labels, point, isActive } = props;
  const { gesture, column, label } = useCursor(props);
  const touched = useHeldTouch(isActive);
  const lineHeight = height - CURSOR_CIRCLE_WIDTH - CURSOR_LABEL_HEIGHT - 2;
  return (
    <GestureDetector gesture={gesture}>
      <View ref={touched} style={StyleSheet.absoluteFill} testID="stock_chart.cursor.box">
        <Animated.View style={[styles.column, column]} pointerEvents="none">
          <View style={{ width: 2, height: lineHeight, backgroundColor: themeColors.primary30 }} />
          <View style={[styles.dot, { backgroundColor: themeColors.primary100 }]} />
          <PlainText allowFontScaling={false} style={[styles.arrow, { color: themeColors.text100 }]}>
            ▲
          </PlainText>
        </Animated.View>
        <Animated.View
          style={[styles.label, { backgroundColor: themeColors.text100 }, label]}
          pointerEvents="none"
        >
          <Label labels={labels} point={point} isActive={isActive} />
        </Animated.View>
      </View>
    </GestureDetector>
  );
});

const styles = StyleSheet.create({
  column: { width: ARROW_SIZE, paddingTop: PADDING_CHART, alignItems: 'center' },
  dot: { width: CURSOR_CIRCLE_WIDTH, height: CURSOR_CIRCLE_WIDTH, borderRadius: CURSOR_CIRCLE_WIDTH / 2 },
  arrow: { fontSize: ARROW_SIZE, lineHeight: ARROW_SIZE },
  label: {
    width: CURSOR_LABEL_WIDTH,
    height: CURSOR_LABEL_HEIGHT,
    marginTop: -4,
    borderRadius: 8,
    justifyContent: 'center',
  },
});
