import { isValidElement, useImperativeHandle, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { covered } from '@/platform/dialogs';
import {
  pageAt,
  pageSize,
  positionAfter,
  restingPosition,
  TURN,
  withinBand,
  type SwiperBandProps,
} from './swiperPages';
import { Turner } from './Turner';

interface PageProps {
  index: number;
  count: number;
  isEndless: boolean;
  width: number;
  position: SharedValue<number>;
  isShown: boolean;
  children: ReactNode;
}

const Page = ({ index, count, isEndless, width, position, isShown, children }: PageProps) => {
  const place = useAnimatedStyle(() => {
    let distance = index - position.get();
    if (isEndless) distance -= count * Math.round(distance / count);
    return { transform: [{ translateX: (distance - index) * width }] };
  });
  return (
    <Animated.View {...covered(!isShown)} style={[pageSize(width), place]}>
      {children}
    </Animated.View>
  );
};

const turn = (position: SharedValue<number>, place: number) =>
  position.set(withTiming(place, { duration: TURN }));

export const SwiperBand = (props: SwiperBandProps) => {
  const { pages, isEndless, width, shown, hasTabs, onArrive, onHold, ref } = props;
  const count = pages.length;
  const band = { count, isEndless };
  const position = useSharedValue(0);
  const start = useSharedValue(0);

  useAnimatedReaction(
    () => pageAt(position.get(), count),
    (page, last) => {
      if (last !== null && page !== last) scheduleOnRN(onArrive, page);
    },
  );

  // An endless band may have gone round: its position is no page then.
  const onTurn = (step: number) => turn(position, Math.round(position.get()) + step);

  useImperativeHandle(
    ref,
    () => ({
      turnTo: (page) => turn(position, page),
      turnOn: () => turn(position, positionAfter(position.get(), { count, isEndless })),
    }),
    [position, count, isEndless],
  );

  const pan = Gesture.Pan()
    .enabled(count > 1)
    .activeOffsetX([-8, 8])
    .failOffsetY([-12, 12])
    .onStart(() => {
      start.set(position.get());
      scheduleOnRN(onHold, true);
    })
    .onUpdate(({ translationX }) => {
      position.set(withinBand(start.get() - translationX / width, band));
    })
    .onEnd(({ velocityX }) => {
      const rest = restingPosition(start.get(), position.get(), -velocityX / width, band);
      position.set(withTiming(rest, { duration: TURN }));
    })
    .onFinalize(() => {
      scheduleOnRN(onHold, false);
    });

  return (
    <GestureDetector gesture={pan}>
      <View style={styles.band}>
        {count > 1 && !hasTabs ? <Turner {...{ shown, count, onTurn }} /> : null}
        {pages.map((page, index) => (
          <Page
            key={isValidElement(page) ? page.key : index}
            {...{ index, count, isEndless, width, position }}
            isShown={index === shown}
          >
            {page}
          </Page>
        ))}
      </View>
    </GestureDetector>
  );
};

const styles = StyleSheet.create({ band: { flexDirection: 'row', flexGrow: 1, overflow: 'hidden' } });
