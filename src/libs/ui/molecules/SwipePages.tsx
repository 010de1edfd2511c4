import { Children, useEffect, useRef, type ReactNode } from 'react';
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
  useEffect(() => swiper.current?.scrollTo(index), [index, count]);
  return (
    <Swiper
      ref={swiper}
      loop={false}
      style={{ flex: 1 }}
      paginationStyle={{ display: 'none' }}
      onIndexChanged={onChangeIndex}
    >
      {Children.map(children, (page) => (
        <Box style={StyleSheet.absoluteFill}>{page}</Box>
      ))}
    </Swiper>
  );
};
