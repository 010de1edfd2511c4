import { Children, useCallback, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Box } from '../atoms/Box';
import { Swiper, type SwiperHandle } from './Swiper';

export interface SwipePagesProps {
  index: number;
  onChangeIndex: (index: number) => void;
  /** One for each tab. */
  children: ReactNode;
}

/** The pages under a tab bar, side by side. */
export const SwipePages = ({ index, onChangeIndex, children }: SwipePagesProps) => {
  const swiper = useRef<SwiperHandle>(null);
  const count = Children.count(children);
  const turning = useRef({ to: index, isByFinger: false });
  useEffect(() => {
    if (index !== turning.current.to) turning.current = { to: index, isByFinger: false };
    swiper.current?.scrollTo(index);
  }, [index, count]);
  const onHold = useCallback((isHeld: boolean) => {
    if (isHeld) turning.current.isByFinger = true;
  }, []);
  /**
   * A finger chooses a page by bringing it. Whoever turns to one by a tab or a link passes others, and has chosen already.
   */
  const arrive = useCallback(
    (page: number) => {
      if (!turning.current.isByFinger) return;
      turning.current.to = page;
      onChangeIndex(page);
    },
    [onChangeIndex],
  );
  return (
    <Swiper
      ref={swiper}
      loop={false}
      hasTabs
      style={{ flex: 1 }}
      paginationStyle={{ display: 'none' }}
      onIndexChanged={arrive}
      onHold={onHold}
    >
      {Children.map(children, (page) => (
        <Box style={StyleSheet.absoluteFill}>{page}</Box>
      ))}
    </Swiper>
  );
};
