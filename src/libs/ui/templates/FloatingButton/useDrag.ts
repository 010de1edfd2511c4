import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { followTyping } from '@/platform/keys';
import { BUTTON_SIZE, MARGIN, TAB_BAR } from '../../constants/floatingButton';
import { SCREEN_PADDING_HORIZONTAL } from '../../constants/layout';
import { endDrag } from '../../molecules/endDrag';
import { useLift } from './useLift';

const { width: WIDTH, height: HEIGHT } = Dimensions.get('window');
const LEFT = MARGIN;
const RIGHT = WIDTH - MARGIN - BUTTON_SIZE;
const TOP = 0.2 * HEIGHT;
/** What of the button stands past the edge once it has drawn aside: the rest fits into the screen's side margin. */
const HIDDEN = BUTTON_SIZE - SCREEN_PADDING_HORIZONTAL;
/** How small its sign is then. */
const SMALL = 0.6;

/** Where the button comes to rest when it is released there: at the nearer side, inside the vertical band. */
export const restingPlace = (x: number, y: number, bottom: number) => {
  'worklet';
  return { x: x > WIDTH / 2 ? RIGHT : LEFT, y: Math.min(Math.max(y, TOP), bottom) };
};

/**
 * The button follows the finger on the UI thread. Its place lasts as long as the button does. While the customer types
 * it draws aside, into the screen's margin: the field and what it finds stay free. At rest it covers no other button.
 * `sign` and `corner` keep in sight what stands in its middle and at its top right.
 */
export const useDrag = ({ startsLeft = false, isShown = true } = {}) => {
  const insets = useSafeAreaInsets();
  const bottom = HEIGHT - MARGIN - BUTTON_SIZE - insets.bottom - TAB_BAR;
  const first = startsLeft ? LEFT : RIGHT;
  const x = useSharedValue(first);
  const y = useSharedValue(bottom);
  const { lift, take, settle } = useLift({ x: first, y: bottom }, TOP, isShown);
  const start = useSharedValue({ x: 0, y: 0 });
  /** From 0 in full to 1 aside. */
  const aside = useSharedValue(0);
  useEffect(() => followTyping((isTyping) => aside.set(withTiming(isTyping ? 1 : 0))), [aside]);

  const pan = usePanGesture({
    onActivate: () => {
      'worklet';
      scheduleOnRN(take);
      y.set(y.get() - lift.get());
      lift.set(0);
      start.set({ x: x.get(), y: y.get() });
    },
    onUpdate: ({ translationX, translationY }) => {
      'worklet';
      x.set(start.get().x + translationX);
      y.set(start.get().y + translationY);
    },
    onDeactivate: () => {
      'worklet';
      scheduleOnRN(endDrag);
      const rest = restingPlace(x.get(), y.get(), bottom);
      x.set(withSpring(rest.x));
      if (rest.y !== y.get()) y.set(withSpring(rest.y));
      scheduleOnRN(settle, rest);
    },
  });

  const style = useAnimatedStyle(() => {
    const edge = x.get() > WIDTH / 2 ? 1 : -1;
    const translateX = x.get() + edge * aside.get() * (MARGIN + HIDDEN);
    return { transform: [{ translateX }, { translateY: y.get() - lift.get() }] };
  });
  const sign = useAnimatedStyle(() => {
    const edge = x.get() > WIDTH / 2 ? 1 : -1;
    return {
      transform: [
        { translateX: (-edge * aside.get() * HIDDEN) / 2 },
        { scale: 1 - aside.get() * (1 - SMALL) },
      ],
    };
  });
  const corner = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() > WIDTH / 2 ? -aside.get() * HIDDEN : 0 }],
  }));

  return { pan, style, sign, corner, readTop: () => y.get() - lift.get() };
};
