import { Dimensions } from 'react-native';
import { usePanGesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { BUTTON_SIZE, MARGIN, TAB_BAR } from '../../constants/floatingButton';
import { endDrag } from '../../molecules/endDrag';

const { width: WIDTH, height: HEIGHT } = Dimensions.get('window');
const LEFT = MARGIN;
const RIGHT = WIDTH - MARGIN - BUTTON_SIZE;
const TOP = 0.2 * HEIGHT;

/** Where the button comes to rest when it is released there: at the nearer side, inside the vertical band. */
export const restingPlace = (x: number, y: number, bottom: number) => {
  'worklet';
  return { x: x > WIDTH / 2 ? RIGHT : LEFT, y: Math.min(Math.max(y, TOP), bottom) };
};

/** The button follows the finger on the UI thread. Its place lasts as long as the button does. */
export const useDrag = ({ startsLeft = false } = {}) => {
  const insets = useSafeAreaInsets();
  const bottom = HEIGHT - MARGIN - BUTTON_SIZE - insets.bottom - TAB_BAR;
  const x = useSharedValue(startsLeft ? LEFT : RIGHT);
  const y = useSharedValue(bottom);
  const start = useSharedValue({ x: 0, y: 0 });

  const pan = usePanGesture({
    onActivate: () => {
      'worklet';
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
    },
  });

  const style = useAnimatedStyle(() => ({
    transform: [{ translateX: x.get() }, { translateY: y.get() }],
  }));

  return { pan, style, y };
};
