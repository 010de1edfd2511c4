import { NavigationContext } from '@react-navigation/native';
import {
  Children,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  type ReactNode,
  type Ref,
} from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useStillness } from '@/core/hooks/useStillness';
import { generateTestProps } from '@/core/utils';
import { SwiperBand } from './SwiperBand';
import type { SwiperBandHandle } from './swiperPages';

const AUTOPLAY_INTERVAL = 4000;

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
  /** Told when a finger takes the pages, and when it lets them go. */
  onHold?: (isHeld: boolean) => void;
  hasTabs?: boolean;
  testID?: string;
  ref?: Ref<SwiperHandle>;
}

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
  onHold,
  hasTabs = false,
  testID,
  ref,
}: SwiperProps) => {
  const pages = Children.toArray(children);
  const count = pages.length;
  const isEndless = loop && count > 1;
  const [width, setWidth] = useState(0);
  const [index, setIndex] = useState(0);
  const [isHeld, setIsHeld] = useState(false);
  const [isFocused, setIsFocused] = useState(false);
  const isStill = useStillness();
  const band = useRef<SwiperBandHandle>(null);
  const navigation = use(NavigationContext);

  const arrive = useCallback(
    (page: number) => {
      setIndex(page);
      onIndexChanged?.(page);
    },
    [onIndexChanged],
  );

  const hold = useCallback(
    (held: boolean) => {
      setIsHeld(held);
      onHold?.(held);
    },
    [onHold],
  );

  useImperativeHandle(ref, () => ({ scrollTo: (page) => band.current?.turnTo(page) }), []);

  useEffect(() => {
    if (!autoplay || isHeld || isFocused || isStill || count < 2) return undefined;
    const turn = () => {
      // Under another screen nobody sees it, and it would hold that one up.
      if (navigation?.isFocused() ?? true) band.current?.turnOn();
    };
    const timer = setInterval(turn, autoplayInterval);
    return () => clearInterval(timer);
  }, [autoplay, autoplayInterval, count, isHeld, isFocused, isStill, navigation]);

  return (
    <View
      {...generateTestProps(testID)}
      style={[{ height }, style]}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      <SwiperBand
        ref={band}
        {...{ pages, isEndless, width, hasTabs }}
        shown={index}
        onArrive={arrive}
        onHold={hold}
      />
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
