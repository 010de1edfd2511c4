import {
  Children,
  isValidElement,
  useCallback,
  useEffect,
  useImperativeHandle,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { generateTestProps } from '@/core/utils';
import { endDrag } from './endDrag';

const AUTOPLAY_INTERVAL = 4000;
const TURN = { duration: 300 };
/** A flick counts as if the finger had gone on for this many seconds. */
const FLICK = 0.15;

export interface SwiperHandle {
  /** Turns to a page. */
  scrollTo: (index: number) => void;
}

export interface SwiperProps {
  children?: ReactNode;
  loop?: boolean;
  autoplay?: boolean;
  /** Milliseconds that a page stays while `autoplay` is on. */
  autoplayInterval?: number;
  dot?: ReactNode;
  activeDot?: ReactNode;
  height?: number;
  style?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
  onIndexChanged?: (index: number) => void;
  testID?: string;
  ref?: Ref<SwiperHandle>;
}

/** The page at a position of the endless band; positions run past both ends while it loops. */
const pageAt = (position: number, count: number) => {
  'worklet';
  return ((Math.round(position) % count) + count) % count;
};

interface PageProps {
  index: number;
  count: number;
  loop: boolean;
  width: number;
  position: SharedValue<number>;
  children: ReactNode;
}

const Page = ({ index, count, loop, width, position, children }: PageProps) => {
  const place = useAnimatedStyle(() => {
    let distance = index - position.get();
    if (loop) distance -= count * Math.round(distance / count);
    return { transform: [{ translateX: (distance - index) * width }] };
  });
  return <Animated.View style={[{ width }, place]}>{children}</Animated.View>;
};

/** Pages side by side that follow the finger, with dots below; they may loop and turn by themselves. */
export const Swiper = ({
  children,
  loop = true,
  autoplay = false,
  autoplayInterval = AUTOPLAY_INTERVAL,
  dot,
  activeDot,
  height,
  style,
  paginationStyle,
  onIndexChanged,
  testID,
  ref,
}: SwiperProps) => {
  const pages = Children.toArray(children);
  const count = pages.length;
  const isEndless = loop && count > 1;
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const position = useSharedValue(0);
  const start = useSharedValue(0);

  const arrive = useCallback(
    (page: number) => {
      setIndex(page);
      onIndexChanged?.(page);
    },
    [onIndexChanged],
  );
  useAnimatedReaction(
    () => (count ? pageAt(position.get(), count) : 0),
    (page, last) => {
      if (last !== null && page !== last) scheduleOnRN(arrive, page);
    },
  );

  useImperativeHandle(ref, () => ({
    scrollTo: (page) => {
      position.set(withTiming(page, TURN));
    },
  }));

  useEffect(() => {
    if (!autoplay || isHeld || count < 2) return undefined;
    const timer = setInterval(() => {
      const next = Math.round(position.get()) + 1;
      position.set(withTiming(isEndless ? next : next % count, TURN));
    }, autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplay, autoplayInterval, count, isEndless, isHeld, position]);

  const pan = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-8, 8])
    .failOffsetY([-12, 12])
    .onStart(() => {
      start.set(position.get());
      scheduleOnRN(setIsHeld, true);
    })
    .onUpdate(({ translationX }) => {
      const wished = start.get() - translationX / width;
      position.set(isEndless ? wished : Math.min(Math.max(wished, 0), count - 1));
    })
    .onEnd(({ velocityX }) => {
      scheduleOnRN(endDrag);
      const from = Math.round(start.get());
      const aim = Math.round(position.get() - (velocityX * FLICK) / width);
      const next = Math.min(Math.max(aim, from - 1), from + 1);
      position.set(withTiming(isEndless ? next : Math.min(Math.max(next, 0), count - 1), TURN));
    })
    .onFinalize(() => {
      scheduleOnRN(setIsHeld, false);
    });

  return (
    <View
      {...generateTestProps(testID)}
      style={[{ height }, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <GestureDetector gesture={pan} touchAction="pan-y">
        <View style={{ flexDirection: 'row', flexGrow: 1, overflow: 'hidden' }}>
          {pages.map((page, at) => (
            <Page
              key={isValidElement(page) ? page.key : at}
              index={at}
              count={count}
              loop={isEndless}
              width={width}
              position={position}
            >
              {page}
            </Page>
          ))}
        </View>
      </GestureDetector>
      {count > 1 && (
        <View
          style={[
            { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', marginTop: 12 },
            paginationStyle,
          ]}
        >
          {pages.map((_, at) => (
            <View key={at}>{at === index ? activeDot : dot}</View>
          ))}
        </View>
      )}
    </View>
  );
};
