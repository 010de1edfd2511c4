import { Children, use, useCallback, useEffect, useRef, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { IsTurnedTo } from '@/core/reading';
import { Box } from '../atoms/Box';
import { Swiper, type SwiperHandle } from './Swiper';
import { TURN } from './swiperPages';

/** A busy phone begins to turn some frames later, in ms. */
const FRAMES = 100;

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
  const isTurnedTo = use(IsTurnedTo);
  const turning = useRef({ to: index, until: 0 });
  useEffect(() => {
    turning.current = { to: index, until: Date.now() + TURN + FRAMES };
    swiper.current?.scrollTo(index);
  }, [index, count]);
  /** Pages that are passed on the way to another one are not chosen. */
  const arrive = useCallback(
    (page: number) => {
      const { to, until } = turning.current;
      if (page === to || Date.now() > until) onChangeIndex(page);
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
    >
      {Children.map(children, (page, place) => (
        <Box style={StyleSheet.absoluteFill}>
          <IsTurnedTo value={isTurnedTo && place === index}>{page}</IsTurnedTo>
        </Box>
      ))}
    </Swiper>
  );
};
